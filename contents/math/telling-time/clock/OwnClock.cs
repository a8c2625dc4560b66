namespace Tovana.Contents.Math.Clocks;

/// <summary>The clock that a child has made for itself in MM644. It meets it in all lectures about the time.</summary>
public sealed class OwnClock
{
    private const string MadeIn = "MM644";

    /// <summary>Whose part the child has chosen. What it hasn't chosen is missing.</summary>
    public Dictionary<ClockPart, ClockAnimal> Parts { get; set => field = value ?? []; } = [];

    /// <summary>What the child that plays has made; whoever has made none yet has a cat.</summary>
    public static OwnClock Load()
    {
        var own = SaveUtils.LoadFromLecture<OwnClock>(MadeIn) ?? new();
        foreach (var part in Enum.GetValues<ClockPart>())
            own.Parts[part] = own.Find(part) ?? ClockAnimal.Cat;
        return own;
    }

    public ClockAnimal? Find(ClockPart part) => Parts.TryGetValue(part, out var animal) && Enum.IsDefined(animal) ? animal : null;
}

namespace Tovana.Stock;

/// <summary>What a face shows in place of its usual look: the eyes of one mood, the mouth of another, and where it looks.</summary>
internal sealed class Expression : Skin
{
    private readonly MoodParts _parts;
    private readonly Mood? _mouth;
    private readonly Vector2? _gaze;

    private Expression(MoodParts parts, Mood? eyes, Mood? mouth, Vector2? gaze) : base("expression")
    {
        (_parts, Eyes, _mouth, _gaze) = (parts, eyes, mouth, gaze);
        Put(HeadJoint.Eyes, eyes, parts.Eyes);
        Put(HeadJoint.Mouth, mouth, parts.Mouths);
        if (eyes is { } mood && gaze is { } way)
            foreach (var open in parts.Gazing(mood, way))
                Set(HeadJoint.Eyes, open);
    }

    /// <summary>The mood of the eyes; null where there are none.</summary>
    public Mood? Eyes { get; }

    /// <summary>What the figure's face shows now.</summary>
    public static Expression Of(Skeleton figure) => figure.Overlay as Expression ?? new Expression(LivingEyes.Of(figure).Moods, Mood.Calm, Mood.Calm, null);

    public Expression With(Mood? eyes, Mood? mouth) => new(_parts, eyes, mouth, _gaze);

    /// <summary>With pupils this far from the middle of white eyes; null gives it its own eyes back.</summary>
    public Expression With(Vector2? gaze) => new(_parts, Eyes, _mouth, gaze);

    private void Put(string slot, Mood? mood, Func<Mood, Attachment[]> parts)
    {
        if (mood == Mood.Calm)
            return;
        foreach (var part in parts(mood ?? Mood.Calm))
            Set(slot, mood is null ? new Attachment(part.Name, null) : part);
    }
}

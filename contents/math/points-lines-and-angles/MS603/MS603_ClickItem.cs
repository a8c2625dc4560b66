namespace Tovana.Contents.Math.MS603.Scripts;

/// <summary>Something that opens: its parts turn about one point, and between two of them is an angle.</summary>
public sealed class MS603_ClickItem : Component
{
    private const float HalfSnapSeconds = 0.22f;

    /// <summary>The parts, each with the share of the opening by which it turns.</summary>
    public List<(Node Part, float Share)> parts = [];

    public AngleMark angle = null!;

    /// <summary>Where the angle is, if the hand better touches something else: the ring of the handle.</summary>
    public Node? blades, ring;

    /// <summary>The shares by which the two rays turn.</summary>
    public (float From, float To) rays;

    /// <summary>How far it is open at first, and how far when it is touched, in degrees.</summary>
    public float open, shut;

    /// <summary>The keys of its sound, of what is said about it, and of where to touch it, if that isn't its angle.</summary>
    public string sound = "", about = "", task = "";

    /// <summary>Whether it was touched already.</summary>
    public bool ClickOn { get; private set; }

    /// <summary>Shuts and opens, or the other way around, again and again.</summary>
    /// <param name="soundAfter">How many seconds later it is heard.</param>
    public void Snap(float soundAfter = 0, int times = 2)
    {
        ClickOn = true;
        Call(soundAfter).Forget();
        if (open == shut)
        {
            Node.Pulse(1.15f, 4 * HalfSnapSeconds, times);
            return;
        }
        Tween.Between(0, times, times * 2 * HalfSnapSeconds, time => Turn(float.Lerp(open, shut, (1 - MathF.Cos(time * MathF.Tau)) / 2))).On(Node);
    }

    protected override void OnCreate() => Turn(open);

    private async Task Call(float after)
    {
        if (after > 0)
            await Wait.Seconds(after, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(sound);
    }

    private void Turn(float degrees)
    {
        foreach (var (part, share) in parts)
            part.LocalAngles = new(0, 0, share * degrees);
        (angle.From, angle.To) = (rays.From * degrees, rays.To * degrees);
    }
}

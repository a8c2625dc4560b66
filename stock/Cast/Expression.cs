namespace Tovana.Stock;

/// <summary>What a face shows in place of its usual look: the eyes of one mood, the mouth of another, and where it looks.</summary>
internal sealed class Expression : Skin
{
    private readonly MoodParts _parts;
    private readonly Mood? _mouth;
    private readonly bool _lasts;

    private Expression(MoodParts parts, Mood? eyes, Mood? mouth, Vector2? gaze, bool lasts) : base("expression")
    {
        (_parts, Eyes, _mouth, Gaze, _lasts) = (parts, eyes, mouth, gaze, lasts);
        Put(HeadJoint.Eyes, eyes, parts.Eyes);
        if (lasts && eyes == Mood.Glad)
            Set(HeadJoint.Eyes, parts.Smiling);
        Put(HeadJoint.Mouth, mouth, parts.Mouths);
        if (eyes is { } mood && gaze is { } way)
            foreach (var open in parts.Gazing(mood, way))
                Set(HeadJoint.Eyes, open);
    }

    /// <summary>The mood of the eyes; null where there are none.</summary>
    public Mood? Eyes { get; }

    /// <summary>How far the pupils are from the middle of white eyes; null when it has its own eyes.</summary>
    public Vector2? Gaze { get; }

    /// <summary>What the figure's face shows now.</summary>
    public static Expression Of(Skeleton figure) => figure.Overlay as Expression ?? new Expression(LivingEyes.Of(figure).Moods, Mood.Calm, Mood.Calm, null, false);

    /// <param name="eyes">The mood of the eyes; null takes them away.</param>
    /// <param name="mouth">The same for the mouth.</param>
    /// <param name="lasts">Whether somebody lives in this mood; on a picture a face shows it at its clearest.</param>
    public Expression With(Mood? eyes, Mood? mouth, bool lasts = false) => new(_parts, eyes, mouth, Gaze, lasts);

    /// <summary>With pupils this far from the middle of white eyes; null gives it its own eyes back.</summary>
    public Expression With(Vector2? gaze) => new(_parts, Eyes, _mouth, gaze, _lasts);

    private void Put(string slot, Mood? mood, Func<Mood, Attachment[]> parts)
    {
        if (mood == Mood.Calm)
            return;
        foreach (var part in parts(mood ?? Mood.Calm))
            Set(slot, mood is null ? new Attachment(part.Name, null) : part);
    }
}

namespace Tovana.Stock;

/// <summary>Eyes that know whose face they belong to, so that it can show moods.</summary>
internal sealed record LivingEyes : Attachment
{
    public LivingEyes(Attachment eyes, Face face) : base(eyes) => (Moods, Face) = (new MoodParts(face), face);

    public MoodParts Moods { get; }

    public Face Face { get; }

    public static LivingEyes Of(Skeleton figure) =>
        figure.Data.DefaultSkin.Find(HeadJoint.Eyes, "open") as LivingEyes ?? throw new ArgumentException($"\"{figure.Data.Name}\" has no face.", nameof(figure));
}

namespace Tovana.Contents.Social.SE422;

/// <summary>Some do what isn't safe. The child finds those who are careful, and the others learn it from them.</summary>
public sealed class SE422_Stage : CareStage
{
    private static readonly Vector2 s_finger = new(110);

    protected override (string Wrong, string Right, string Clear) Sounds { get; } = (SE422_SoundKey.ld401_03_fail, SE422_SoundKey.found, SE422_SoundKey.mn401_02_stageclear);

    /// <summary>Lets somebody be there who is careful, and goes on with that.</summary>
    public void AddCareful(SkeletonRenderer friend, string doing, string line) => AddWanted(friend, Mood.Calm, doing, line, then: doing);

    /// <summary>Lets something small lie where nobody should fetch it.</summary>
    /// <param name="why">The key of what whoever tries to hears.</param>
    public void Leave(Node thing, string why)
    {
        thing.Area(s_finger);
        OnlyShown.Add(thing, why);
    }
}

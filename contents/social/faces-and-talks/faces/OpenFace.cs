namespace Tovana.Contents.Social.Faces;

/// <summary>A face that lacks its eyes, its mouth or both. Parts can be tried on.</summary>
public sealed class OpenFace : Component
{
    private const float HeadWidth = 200, HeadHeight = 210, EyesAt = 84, MouthAt = 34;

    private Mood? _eyes = Mood.Calm, _mouth = Mood.Calm;
    private BoxCollider _area = null!;

    public SkeletonRenderer Friend { get; private set; } = null!;

    /// <summary>Where a part can be let go. It has room for one as soon as one is asked for.</summary>
    public DropPlace Place { get; private set; } = null!;

    public static OpenFace Of(SkeletonRenderer friend)
    {
        var head = friend.Bone("head");
        return head.Add<OpenFace>(face =>
        {
            face.Friend = friend;
            face._area = head.Area(new(HeadWidth, HeadHeight), new(0, HeadHeight * 0.4f));
            face.Place = head.Add<DropPlace>(static place => place.Room = 0);
        });
    }

    /// <summary>Where a part of it is, seen from its neck.</summary>
    public Vector2 SpotOf(FacePart part) => new(0, part == FacePart.Eyes ? EyesAt : MouthAt);

    /// <summary>What carries a part of it.</summary>
    public Slot SlotOf(FacePart part) => Friend.Skeleton.FindSlot(part == FacePart.Eyes ? "eyes" : "mouth")!;

    public bool Covers(Vector3 point) => _area.Contains(point.AsVector2());

    /// <summary>From now on it has this part; null leaves it out.</summary>
    public void Set(FacePart part, Mood? mood)
    {
        if (part == FacePart.Eyes)
            _eyes = mood;
        else
            _mouth = mood;
        Friend.Feel(_eyes, _mouth);
    }
}

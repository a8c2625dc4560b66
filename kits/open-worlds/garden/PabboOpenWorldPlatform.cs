namespace Tovana.Modules.OpenWorld;

/// <summary>A bed in a garden. It takes what has its number. When it is full, the next one of its kind comes to another bed for them.</summary>
public sealed class PabboOpenWorldPlatform : DropPlace
{
    /// <summary>Its number.</summary>
    public int platformConnrectIndex;

    /// <summary>The key of what is said when something else is dropped here: what belongs here.</summary>
    public string ownerKey = "";

    /// <summary>How far over its foot a thing is held.</summary>
    public const float Reach = 90;

    public PabboOpenWorldPlatform()
    {
        Takes = piece => piece is PabboOpenWorldPlatformItem item && item.platformCorrectIndex == platformConnrectIndex;
        LetsGo = true;
        Received += PassOn;
    }

    /// <summary>Where the finger brings the next thing.</summary>
    public Vector3 NextSpot => Node.ToWorld(new Vector3(Spot!(Pieces.Count) + new Vector2(0, Reach), 0));

    private void PassOn(Drop drop)
    {
        if (!drop.IsRight && Takes(drop.Piece) && Game.Scenes.FindAll<PabboOpenWorldPlatform>().FirstOrDefault(bed => bed.IsFree && bed.Takes(drop.Piece)) is { } free)
            drop.Piece.Settle(free);
    }
}

namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Whoever has both hands full can't open a door.</summary>
public sealed class DoorStage : SE611_Stage
{
    public Doorway door = null!;

    protected override async Task Act()
    {
        SoundLoader.PlaySfxFromKey(SE611_SoundKey.door);
        await door.Open();
        await friend.Go(door.Node.Position, Gait.Walk, Visit);
        await door.Enter(friend);
    }
}

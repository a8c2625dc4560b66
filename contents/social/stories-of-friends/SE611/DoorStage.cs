using Tovana.Modules.Doorways;

namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Whoever has both hands full can't open a door.</summary>
public sealed class DoorStage : SE611_Stage
{
    private const float WalkSeconds = 1.2f;

    public Doorway door = null!;

    protected override async Task Act()
    {
        SoundLoader.PlaySfxFromKey(SE611_SoundKey.door);
        await door.Open();
        await friend.WalkTo(door.Node.Position, WalkSeconds, Visit);
        await door.Enter(friend);
    }
}

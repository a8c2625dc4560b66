namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>Clothes: she may choose, and whatever she takes is right.</summary>
public sealed class ClothesStage : SE425_Stage
{
    /// <summary>What she looks like in the one or the other.</summary>
    public SkeletonRenderer[] looks = [];

    public ClothesStage() => isFree = true;

    protected override void Init()
    {
        base.Init();
        foreach (var look in looks)
            look.Node.IsSwitchedOn = false;
    }

    protected override async Task GoWell(int index)
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.dress);
        Node.Effect(Particles.Puff, order: 50).PlayOnce(friend.Bone("hand").Position);
        friend.Node.IsSwitchedOn = false;
        var look = looks[index];
        look.Node.IsSwitchedOn = true;
        look.Feel(Mood.Glad);
        look.State.Set(0, index == 0 ? "dance" : "jump", loop: true);
        await Pause(1);
        look.State.Set(0, "smile", loop: true);
    }
}

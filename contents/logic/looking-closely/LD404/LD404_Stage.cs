using Tovana.Contents.Logic.LD404.Script;
using Tovana.VaskLab;

namespace Tovana.Contents.Logic.LD404;

/// <summary>Somebody is on the way and has no bag yet. The child finds the one that is shown in the bubble.</summary>
public sealed class LD404_Stage : VaskStageBase<LD404_Share>
{
    public SkeletonRenderer hero = null!;

    /// <summary>Shows the bag.</summary>
    public Node bubble = null!;

    /// <summary>What the friend says: at first, with the bubble, about a wrong bag, and with the right one.</summary>
    public string hi = "", look = "", heroFail = "", smile = "";

    /// <summary>The bag as it is held, and how large it is then.</summary>
    public Picture bag = null!;
    public float goalScale = 0.75f;

    private Node _hand = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _hand = hero.Bone("hand");
        bubble.LocalScale = default;
    }

    protected override async Task Appear()
    {
        Act("greeting");
        await Say(hi);
        Act("point");
        SoundLoader.PlaySfxFromKey(LD404_SoundKey.bubble);
        VaskTransition.ForBalloon(bubble);
        await Say(look);
        await ShowChoices(LD404_SoundKey.example);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD404_SoundKey.fail);
        choice.ShakePlace(new(40, 0));
        Act("wrong");
        await Say(heroFail);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD404_SoundKey.bagMove);
        HideOthers(choice);
        bubble.ExFadeActive(false, 0.5f);
        await Fly(choice, _hand.Position, goalScale);
        choice.IsSwitchedOn = false;
        hero.Hold(bag, Bag.Height * goalScale);
        SoundLoader.PlaySfxFromKey(LD404_SoundKey.particleBoom);
        _share.particle.PlayOnce(_hand.Position);
        Act("clear");
        await Say(smile);
    }

    private void Act(string animation)
    {
        hero.State.Set(0, animation, loop: false);
        hero.State.Add(0, "idle", loop: true);
    }
}

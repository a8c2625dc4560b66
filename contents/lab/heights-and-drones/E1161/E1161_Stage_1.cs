using Tovana.Contents.EXP.Message;
using Tovana.Contents.Exp.E1161.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using static Tovana.Contents.EXP.Message.EXPMessageSlot.Anchor;

namespace Tovana.Contents.Exp.E1161;

/// <summary>Dozo writes that the sloth is gone, and the child promises to help.</summary>
public sealed class E1161_Stage_1 : FennikExpStage, IShowsOnCard
{
    public EXPMessageManager messageManager = null!;

    /// <summary>Two eyes that are ready to look for somebody.</summary>
    public FilmButton messageButton = null!;

    public SkeletonRenderer bimo = null!;

    /// <summary>The card waits for the sloth.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    Node? IShowsOnCard.OnCard => null;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1161_SoundKey.BGM001);
        messageManager.Show();
        await messageManager.OnAddItem(Left, E1161_SoundKey.Chat0, Visit, SlothTrees.Face, Pictures.Get("red question mark"));
        await messageManager.OnAddItem(Left, E1161_SoundKey.Chat1, Visit, Pictures.Get("deciduous tree"), Pictures.Get("backhand index pointing left"));
        await messageManager.OnAddItem(Left, E1161_SoundKey.Chat2, Visit, Pictures.Get("eyes"), Pictures.Get("magnifying glass"));
        bimo.State.PlayOnce("curious");
        await Say(E1161_SoundKey.kr_E1161_bi_02);
        await messageButton.Press(Visit);
        bimo.State.PlayOnce("correct");
        await messageManager.OnAddItem(Right, E1161_SoundKey.kr_E1161_bi_03, Visit, Pictures.Get("eyes"), Pictures.Get("thumbs up"));
        CompleteStage();
    }
}

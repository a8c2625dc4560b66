using Tovana.Contents.EXP.Message;
using Tovana.Contents.Exp.E1061.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using static Tovana.Contents.EXP.Message.EXPMessageSlot.Anchor;

namespace Tovana.Contents.Exp.E1061;

/// <summary>A turtle writes from the sea, and the child promises to come.</summary>
public sealed class E1061_Message : FennikExpStage, IShowsOnCard
{
    public EXPMessageManager messageManager = null!;
    public FilmButton shipButton = null!;
    public SkeletonRenderer bimo = null!;

    /// <summary>What the three messages show, and the answer.</summary>
    public IReadOnlyList<Picture> rubbish = [], animals = [], ship = [];

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card waits for the turtle.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM004);
        messageManager.Show();
        await messageManager.OnAddItem(Left, E1061_SoundKey.Chat0, Visit, rubbish);
        await messageManager.OnAddItem(Left, E1061_SoundKey.Chat1, Visit, animals);
        await messageManager.OnAddItem(Left, E1061_SoundKey.Chat2, Visit, ship);
        bimo.State.PlayOnce("correct");
        await Say(E1061_SoundKey.TouchTheShip);
        await shipButton.Press(Visit);
        await messageManager.OnAddItem(Right, E1061_SoundKey.WeAreComing, Visit, [.. ship, Pictures.Get("thumbs up")]);
        CompleteStage();
    }
}

namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>Bimo writes that there is a concert tonight, and sends a ticket that the child still has to fill in.</summary>
public sealed class E0861_Message : MessageStage
{
    /// <summary>What Bimo's first message shows.</summary>
    public IReadOnlyList<Picture> concert = [];

    /// <summary>The ticket that he has sent.</summary>
    public FilmButton ButtonEventRect = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0861_SoundKey.BGM001);
        messageManager.Show();
        await Receive(E0861_SoundKey.kr_E0861_bi_01, [.. concert]);
        await Ask(E0861_SoundKey.ThisTicket, Pictures.Get("ticket"));
        // One sees it twice, and may touch either.
        ButtonEventRect.Come();
        await Explore([ButtonEventRect.Node, messageManager.Newest], E0861_SoundKey.ThisTicket);
        SoundLoader.PlaySfxFromKey(E0861_SoundKey.c0262_01_waterpop);
        CompleteStage();
    }
}

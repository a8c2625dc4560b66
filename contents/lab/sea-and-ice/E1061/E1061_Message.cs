namespace Tovana.Contents.Exp.E1061;

/// <summary>A turtle writes from the sea, and the child promises to come.</summary>
public sealed class E1061_Message : MessageStage
{
    public FilmButton shipButton = null!;
    public SkeletonRenderer bimo = null!;

    /// <summary>What the three messages show, and the answer.</summary>
    public IReadOnlyList<Picture> rubbish = [], animals = [], ship = [];

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM004);
        messageManager.Show();
        await Receive(E1061_SoundKey.Chat0, rubbish);
        await Receive(E1061_SoundKey.Chat1, animals);
        // The last one asks, and comes with its sound.
        messageManager.pauseSeconds = 0;
        await Receive(E1061_SoundKey.Chat2, ship);
        var shipOnPhone = messageManager.Newest;
        bimo.State.PlayOnce("correct");
        ShowThatChildWrites();
        shipButton.Come();
        SoundLoader.PlayFromKey(E1061_SoundKey.TouchTheShip);
        // The turtle's message shows the same ship.
        await Explore([shipButton.Node, shipOnPhone], E1061_SoundKey.TouchTheShip);
        shipButton.Go();
        await Send(E1061_SoundKey.WeAreComing, [.. ship, Pictures.Get("thumbs up")]);
        CompleteStage();
    }
}

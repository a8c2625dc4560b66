namespace Tovana.Contents.Exp.E0563;

/// <summary>Zerodavi's computer works again. The child opens apps, brings two of them into the computer, and hears what each is for.</summary>
[SoundsOf(typeof(Laptop))]
public sealed class E0563Scene : MissionScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        AppStory.WillItWork, AppStory.IsStillOff, AppStory.IsOn,
        AppStory.GetsHot, AppStory.IsHot, AppStory.CoolsDown, AppStory.OpensThePhoto, AppStory.Celebrates,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x9ADBA0), steps: 4);
        scene.Stage<E0563_ButtonStage>(static stage =>
        {
            (stage.before, stage.waits, stage.then) = (AppStory.WillItWork, AppStory.IsStillOff, AppStory.IsOn);
            Offer(stage, Things.Button(Symbol.Play, Colors.Green, 230), E0563_SoundKey.SwitchOn, E0563_SoundKey.BGM001);
        });
        scene.Stage<E0563_Interactive1>(Screens.ShowTwoApps);
        scene.Stage<E0563_Interactive2>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Screens.OfferApps(stage);
        });
        scene.Stage<E0563_ButtonStage>(static stage =>
        {
            (stage.before, stage.waits, stage.then) = (AppStory.GetsHot, AppStory.IsHot, AppStory.CoolsDown);
            Offer(stage, Things.Fan().OnCard(Colors.Blue, 260, 260), E0563_SoundKey.TouchTheFan, music: "");
        });
        scene.Stage<E0563_Interactive3>(static stage =>
        {
            stage.Node.Add<NextMark>();
            // One hears what each app sounds like.
            stage.Node.Add<NoMusic>();
            Screens.ShowAllApps(stage);
        });
        var computer = new Node("computer for the photo", scene.Share.Node) { IsSwitchedOn = false };
        computer.Picture(LaptopPictures.Whole(Screens.Desktop), default, 300);
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            Backdrops.Nursery.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.AddPhotoBooth(Cast.Bimo, E0563_SoundKey.kr_E0563_bi_05, E0563_SoundKey.Again, E0563_SoundKey.kr_E0563_bi_06, GlobalStringKeyDefine.E0563PhotoText);
            (stage.work, stage.partySeconds) = ((computer, new(235, -150), 0.85f), 3);
        });
        scene.Stage<E0563_Ending>(static stage =>
        {
            stage.records = 0;
            Backdrops.Nursery.AddTo(stage.Node);
            stage.Lay(AppStory.Screen, faces: (["smiling-face-with-hearts", "star-struck", "grinning-face"], new(0, -405)), height: 200);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Zerodavi, Color.Rgb(0xBFE6C2));
        });
    }
    private static void Offer(E0563_ButtonStage stage, Picture button, string request, string music)
    {
        Backdrops.Nursery.AddTo(stage.Node);
        stage.button = FilmButton.Add(stage.Node.OverFilm(), button, new(0, -330), 250, E0563_SoundKey.c0262_01_waterpop);
        (stage.request, stage.music) = (request, music);
    }
}

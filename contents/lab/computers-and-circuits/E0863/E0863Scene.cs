using Tovana.Contents.Exp.E0863.Scripts;

namespace Tovana.Contents.Exp.E0863;

/// <summary>Dozo is going to dance, and the child writes the light show for it.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class E0863Scene : MissionScene
{
    /// <summary>The boards of the round stage on which Dozo dances.</summary>
    public const float Floor = -170;

    private const int Slots = 8;

    /// <summary>The hall with all that the child can switch on.</summary>
    internal static Backdrop Show => Backdrops.Stage.With(static hall => LightShow.Add(hall, Floor));

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [ShowNight.WantsToDance, ShowNight.SaysThankYou, ShowNight.WaitsForAHighFive, ShowNight.Wonders, ShowNight.TheCurtainFalls];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3A2F6B), steps: 3);
        scene.Stage<FilmStage>(static stage =>
        {
            ConcertHall.Unlit.AddTo(stage.Node);
            (stage.films, stage.music) = ([ShowNight.WantsToDance], E0863_SoundKey.BGM009);
        });
        scene.Stage<Option_StageGroup>(shows =>
        {
            scene.Stage<E0863_CodingStage>(shows, WriteShow);
            scene.Stage<E0863_Encore>(shows, AskForMore);
            scene.Stage<E0863_CodingStage>(shows, static stage =>
            {
                stage.isEncore = true;
                WriteShow(stage);
            });
        });
        scene.Stage<E0863_Party>(static stage =>
        {
            Backdrops.Stage.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.HighfiveObject = FilmButton.HighFive(front, Color.Rgb(0x6FCF7A), new(330, -40));
            stage.HightfiveTouchEffect = front.Effect(Particles.Confetti, order: 5);
            stage.SmileSelect = PlavoExpEmoticonSelection.Add(stage.Node, [.. new[] { "smiling-face-with-hearts", "star-struck", "face with tears of joy" }.Select(Pictures.Get)], new(0, -405));
        });
        scene.Stage<PlavoExpPhotoStage>(TakePhoto);
        scene.Stage<E0863_Farewell>(static stage =>
        {
            stage.records = 0;
            Backdrops.Stage.AddTo(stage.Node);
            stage.Lay(new(400, 90), height: 520);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
        });
    }

    private static void AskForMore(E0863_Encore stage)
    {
        Backdrops.Stage.AddTo(stage.Node);
        LightShow.Add(stage.Node, Floor);
        stage.Node.Figure(Cast.Dozo, new(0, Floor), 1.05f, order: 20);
        stage.buttons = stage.Node.Add<FilmButtons>();
        (stage.checkButton, stage.againButton) = (Button(Symbol.Check, Colors.Green, 150), Button(Symbol.Again, Colors.Blue, -150));

        Node Button(Symbol symbol, Color color, float x)
        {
            var button = stage.Node.Picture(Things.Button(symbol, color, 190), new(x, -390), order: 60).Node;
            button.Area(new(190));
            return button;
        }
    }

    private static void WriteShow(E0863_CodingStage stage)
    {
        Backdrops.Stage.AddTo(stage.Node);
        stage.show = LightShow.Add(stage.Node, Floor);
        stage.CharacterAni = stage.Node.Figure(Cast.Dozo, default, 1.05f, order: 20);
        (stage.CharacterStartPos, stage.middle) = (new(-500, Floor, 0), new(0, Floor, 0));
        eBlockType[] lamps = [eBlockType.Red_Lamp, eBlockType.Blue_Lamp, eBlockType.Green_Lamp, eBlockType.Yellow_Lamp];
        stage.AddSlots(Slots,
        [
            .. lamps.Select(static lamp => new BlockKind(lamp, ShowPictures.Lamp(LightShow.ColorOf(lamp)), LightShow.ColorOf(lamp))),
            new(eBlockType.LED, ShowPictures.WallSign, Colors.Pink), new(eBlockType.Fire, Pictures.Get("fire"), Colors.Orange), new(eBlockType.StarLight, Pictures.Get("sparkles"), Colors.Purple),
        ]);
        // Any show is right: this one helps whoever has no idea.
        stage.answer = [.. Game.Current.Random.Shuffle([.. Enum.GetValues<eBlockType>(), eBlockType.LED]).Select(static type => (ScriptStep)type)];
    }

    private static void TakePhoto(PlavoExpPhotoStage stage)
    {
        Backdrops.Stage.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.AddPhotoBooth(Cast.Bimo, E0863_SoundKey.kr_E0863_bi_01, E0863_SoundKey.OnceMore, E0863_SoundKey.kr_E0863_bippi_01, GlobalStringKeyDefine.E0863PhotoText);
        var dancer = new Node("dancer for the photo", stage.Node);
        dancer.Figure(Cast.Dozo, default, height: 380).State.Set(0, "dance", loop: true);
        (stage.work, stage.isHeardOut, stage.thanksSoundKey) = ((dancer, new(255, -285), 1), true, E0863_SoundKey.kr_E0863_mc_01);
    }
}

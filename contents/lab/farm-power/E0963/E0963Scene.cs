namespace Tovana.Contents.Exp.E0963;

/// <summary>Dung gives off gas, and gas can burn. The child brings dung to the gas factory, fills its tank, and makes light for three houses.</summary>
[SoundsOf(typeof(CodingScene))]
[SoundsOf(typeof(Dung))]
public sealed class E0963Scene : MissionScene
{
    private const float Ground = -380;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        LightStory.Unloads, LightStory.HasLight, LightStory.ShowsThePhoto, LightStory.Wonders,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE3A8), steps: 11, coding: [4, 5, 6, 7, 8]);
        scene.Stage<E0963_Stage02>(BlowGas);
        scene.Stage<E0963_Stage04>(FarmMap.Draw);
        scene.Stage<FilmStage>(static stage => Tell(stage, LightStory.Unloads));
        scene.Stage<E0963_Stage07>(PipeWorks.Draw);
        foreach (var (i, level) in TankLevel.All.Index())
            scene.Stage<E0963_Coding_Stage>(stage => level.Lay(stage, i));
        scene.Stage<E0963_Stage15>(PowerPlant.Draw);
        scene.Stage<E0963_Stage17>(NightMap.Draw);
        scene.Stage<FilmStage>(static stage => Tell(stage, LightStory.HasLight, E0963_SoundKey.BGM002));
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            Backdrops.FarmYard.At(Daytime.Night).AddTo(stage.Node);
            stage.Node.Picture(LightStory.LampString, new(0, LightStory.LampsY), order: 1);
            stage.Node.Add<NextMark>();
            stage.AddPhotoBooth(Cast.Dodu, E0963_SoundKey.TakePhoto, E0963_SoundKey.TakeAnother, E0963_SoundKey.PhotoTaken, GlobalStringKeyDefine.E0963PhotoText);
        });
        scene.Stage<E0963_Stage20>(static stage =>
        {
            stage.records = 2;
            Backdrops.FarmYard.At(Daytime.Night).AddTo(stage.Node);
            stage.Node.Picture(LightStory.LampString, new(0, LightStory.LampsY), order: 1);
            stage.Lay(new(-330, 60), faces: (["star-struck", "smiling-face-with-hearts", "nauseated-face"], new(0, -405)), height: 560, hangs: (new(-620, 75), 175));
        });
    }

    private static void Tell(FilmStage stage, Func<Storyboard> film, string music = "")
    {
        Backdrops.Pasture.AddTo(stage.Node);
        (stage.films, stage.music) = ([film], music);
    }

    private static void BlowGas(E0963_Stage02 stage)
    {
        stage.records = 3;
        // Its music begins with the child's turn.
        stage.Node.Add<NoMusic>();
        Backdrops.FarmYard.AddTo(stage.Node);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(-590, Ground), order: 10, height: 380);
        stage.farmer = stage.Node.Figure(Guests.Get("farmer"), new(590, Ground), order: 10, height: 470);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(390, Ground - 70), order: 12, height: 360);
        var smelly = new Node("dung and gas", stage.Node);
        stage.heap = [.. new Vector2[] { new(-130, -330), new(60, -350), new(-50, -450) }.Select((at, i) => Dung.Add(smelly, at, i, 0.62f, 14 + i).Touchable())];
        stage.fan = E0963_Fan.Add(stage.Node, new(-330, -330), 50);
        stage.gases = [.. new Vector2[] { new(-440, 250), new(-210, 60), new(30, 270), new(210, 50), new(440, 290) }.Select((at, i) => E0963_Gas.Add(smelly, at, 0.82f + (i % 2 * 0.12f), stage.fan, 30))];
    }
}

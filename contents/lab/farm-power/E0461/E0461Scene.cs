using Tovana.Contents.Exp.E0461.Scripts;

namespace Tovana.Contents.Exp.E0461;

/// <summary>A farmer has too much to do. The child lets her horses out, looks around in the barn, gathers eggs, and brings the animals home.</summary>
[SoundsOf(typeof(FarmAnimal))]
public sealed class E0461Scene : MissionScene
{
    private static readonly Color s_sky = Color.Rgb(0xCFE8A9);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        FarmStory.NeedsHelp, FarmStory.CallsAgain, FarmStory.WaitsForTheEggs, FarmStory.TakesTheEggs, FarmStory.WaitsForAHighFive, FarmStory.EveningComes, FarmStory.HasAnIdea,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF3D58A), steps: 6);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 190), new(480, 360)));
        scene.Stage<E0461_Stage01>(static stage =>
        {
            stage.records = 3;
            Backdrops.Room.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-500, -330), size: 1.2f);
            stage.call = IncomingCall.Add(stage.Node, Guests.Get("farmer"), s_sky);
        });
        scene.Stage<E0461_Stage04>(HorseYard.Fill);
        scene.Stage<E0461_Stage05>(BarnPieces.Fill);
        scene.Stage<E0461_Stage06>(static stage => Backdrops.InsideTheBarn.AddTo(stage.Node));
        scene.Stage<E0461_Stage07>(EggHunt.Fill);
        scene.Stage<E0461_Stage08>(static stage =>
        {
            stage.records = 3;
            stage.Node.Add<NextMark>();
            Backdrops.FarmYard.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.basket = FilmButton.Add(front, EggHunt.FullBasket, new(0, -330), 300, E0461_SoundKey.c0262_01_waterpop);
            stage.hand = FilmButton.HighFive(front, Color.Rgb(0x6EC1F2), new(20, -60));
            stage.particle = front.Effect(Particles.Confetti, order: 5);
        });
        scene.Stage<E0461_Stage11>(EveningPens.Fill);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.FarmYard.At(Daytime.Night).AddTo(stage.Node);
            stage.films = [FarmStory.HasAnIdea];
            stage.LastWords(Cast.Bimo, s_sky, E0461_SoundKey.Goodbye);
        });
    }
}

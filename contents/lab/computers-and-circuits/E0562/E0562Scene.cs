namespace Tovana.Contents.Exp.E0562;

/// <summary>Three parts of Zerodavi's computer are missing. The child finds them, fits them in, and sees what each does.</summary>
[SoundsOf(typeof(Laptop))]
public sealed class E0562Scene : MissionScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [RepairStory.ThreePartsAreMissing, RepairStory.WaitsForAHighFive];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x8FA2F2), steps: 4);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.Nursery.AddTo(stage.Node);
            (stage.films, stage.music) = ([RepairStory.ThreePartsAreMissing], E0562_SoundKey.BGM001);
        });
        scene.Stage<E0562_Interactive1_Main>(static stage =>
        {
            stage.Node.Add<NextMark>();
            RoomPieces.Fill(stage);
        });
        scene.Stage<E0562_Interactive2_Notebook>(ComputerPieces.Fill);
        scene.Stage<E0562_Interactive2_CPU>(RunningComputer.Think);
        scene.Stage<E0562_Interactive2_RAM>(RunningComputer.Remember);
        scene.Stage<E0562_Interactive2_GPU>(RunningComputer.Paint);
        scene.Stage<E0562_Interactive2_Sound>(RunningComputer.Play);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.Nursery.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.AskForHighFive(Color.Rgb(0x9C7BD8), new(150, -60), E0562_SoundKey.HighFive, waits: RepairStory.WaitsForAHighFive, isOnLeft: true, goesOnAtOnce: true);
            stage.LastWords(Cast.Zerodavi, Color.Rgb(0x8FA2F2).Lighter(0.4f), E0562_SoundKey.Goodbye);
        });
    }
}

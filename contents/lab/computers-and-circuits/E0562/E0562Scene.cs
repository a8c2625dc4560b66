using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;
using Tovana.Contents.Exp.E0562.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0562;

/// <summary>Three parts of Zerodavi's computer are missing. The child finds them, fits them in, and sees what each does.</summary>
[SoundsOf(typeof(Laptop))]
public sealed class E0562Scene : MissionScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [RepairStory.ThreePartsAreMissing, RepairStory.WaitsForAHighFive, RepairStory.SaysGoodbye];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x8FA2F2), steps: 4);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.Nursery.AddTo(stage.Node);
            (stage.films, stage.music) = ([RepairStory.ThreePartsAreMissing], E0562_SoundKey.BGM001);
        });
        scene.Stage<E0562_Interactive1_Main>(RoomPieces.Fill);
        scene.Stage<E0562_Interactive2_Notebook>(static stage =>
        {
            stage.Node.Add<NextMark>();
            ComputerPieces.Fill(stage);
        });
        scene.Stage<E0562_Interactive2_CPU>(static stage =>
        {
            stage.Node.Add<NextMark>();
            RunningComputer.Think(stage);
        });
        scene.Stage<E0562_Interactive2_RAM>(RunningComputer.Remember);
        scene.Stage<E0562_Interactive2_GPU>(RunningComputer.Paint);
        scene.Stage<E0562_Interactive2_Sound>(RunningComputer.Play);
        scene.Stage<E0562_Ending>(static stage =>
        {
            Backdrops.Nursery.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.highFive = FilmButton.HighFive(front, Color.Rgb(0x9C7BD8), new(150, -60));
            stage.highFiveEffect = front.Effect(Particles.Confetti, order: 5);
        });
    }
}

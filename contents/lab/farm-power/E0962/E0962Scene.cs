using Tovana.Contents.Exp.E0962.Scripts;

namespace Tovana.Contents.Exp.E0962;

/// <summary>A house is cold, and there is no wood. The child makes fuel of dung, and heats the stove with it.</summary>
[SoundsOf(typeof(Dung))]
public sealed class E0962Scene : MissionScene
{
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [WinterStory.IsCold, WinterStory.BringsItHome, WinterStory.WonderedAboutLight];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFD9EE), steps: 3);
        scene.Stage<FilmStage>(static stage =>
        {
            WinterStory.Home.AddTo(stage.Node);
            stage.Node.Picture(StoveRoom.Stove(isHot: false), StoveRoom.StoveMiddle);
            (stage.films, stage.music) = ([WinterStory.IsCold], E0962_SoundKey.BGM001);
        });
        scene.Stage<E0962_Stage02>(MachineRoom.Fill);
        scene.Stage<FilmStage>(static stage =>
        {
            WinterStory.House.AddTo(stage.Node);
            stage.Node.Figure(WinterStory.Door, WinterStory.DoorAt);
            stage.films = [WinterStory.BringsItHome];
            stage.Node.Add<NextMark>();
        });
        scene.Stage<E0962_Stage04>(StoveRoom.Fill);
        scene.Stage<FarewellStage>(static stage =>
        {
            WinterStory.HomeAtNight.AddTo(stage.Node);
            stage.Node.Picture(StoveRoom.Stove(isHot: true), StoveRoom.StoveMiddle);
            stage.films = [WinterStory.WonderedAboutLight];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xF7C98B), E0962_SoundKey.kr_E0962_bi_02);
        });
    }
}

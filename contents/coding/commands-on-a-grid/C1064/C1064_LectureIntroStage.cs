namespace Tovana.Contents.Coding.C1064;

/// <summary>The dwarf comes through a cave in his train, and goes on into the mountain.</summary>
public sealed class C1064_LectureIntroStage : StageBase
{
    private const float ComeSeconds = 3.2f, GoSeconds = 1.6f, BeforeWords = 0.5f, Stop = 60, OutOfSight = 1900;

    public MineTrain train = null!;

    protected override async Task Run()
    {
        var room = (Backdrop.Width - Game.Screen.Size.X) / 2;
        Look(-room, 0, ComeSeconds);
        train.Driver.State.Set(0, "greeting", loop: true);
        await Task.WhenAll(train.Drive(Stop, ComeSeconds, Ease.OutQuad), Puff(), Greet());
        Look(0, room, GoSeconds);
        await train.Drive(OutOfSight, GoSeconds, Ease.InQuad);
        CompleteStage();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = camera.Node.Position with { X = 0 };
    }

    /// <summary>The view goes along with the train, as far as there is something to see.</summary>
    private void Look(float from, float to, float seconds) => Game.Screen.MainCamera!.Node.MoveXTo(to, seconds).From(from).Ease(Ease.InOutSine);

    private async Task Puff()
    {
        for (var i = 0; i < 2; i++)
            await Pause(SoundLoader.PlaySfxFromKey(C1064_SoundKey.c1062_trainslowgo));
    }

    private async Task Greet()
    {
        await Pause(BeforeWords);
        await Say(C1064_SoundKey.kr_c1064_mch_01);
    }
}

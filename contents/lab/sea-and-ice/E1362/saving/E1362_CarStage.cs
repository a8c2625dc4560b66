namespace Tovana.Contents.Exp.E1362;

/// <summary>Two cars drive side by side. The frame shows what the second one does without.</summary>
public sealed class E1362_CarStage : StageBase
{
    /// <summary>Here the frame comes to the second car.</summary>
    private const float SecondCar = 0.55f;

    private const float LookSeconds = 0.5f;

    public XRayFrame frame = null!;
    public FilmButton next = null!;

    private Node Glass => frame.Way.TracePainter.BrushObject;

    protected override void OnCreate()
    {
        Glass.IsSwitchedOn = false;
        frame.Way.OnGeometryCancel += AskForOther;
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1362_SoundKey.BGM001);
        var explained = Task.CompletedTask;
        frame.Way.OnProgress += progress =>
        {
            if (progress >= SecondCar && explained == Task.CompletedTask)
                explained = Explain();
        };
        await Pause(LookSeconds);
        await Say(E1362_SoundKey.kr_E1362_ppi_07);
        Exp_TweenAni.ObjectShowTween(Glass);
        OpenTurn(E1362_SoundKey.kr_E1362_ppi_07);
        ShowHow();
        await Wait.Until(() => frame.IsThere, Visit);
        frame.Way.OnGeometryCancel -= AskForOther;
        await explained;
        Hit();
        await next.Press(E1362_SoundKey.GoOn, Visit);
        frame.Hush();
        CompleteStage();
    }

    private async Task Explain()
    {
        await Say(E1362_SoundKey.kr_E1362_black_02);
        await Pause(LookSeconds);
    }

    /// <summary>Whoever stops over the first car has seen only half.</summary>
    private void AskForOther()
    {
        if (!frame.IsThere)
            SoundLoader.PlayFromKeyIfNonePlaying(E1362_SoundKey.RedCar);
    }
}

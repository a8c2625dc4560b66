namespace Tovana.Contents.Math.MS606;

/// <summary>Solids lie side by side. One after the other opens, or closes again at the end.</summary>
public sealed class MS606_ParadeStage : StageBase
{
    private const float OpenSeconds = 1, Interval = 1.5f, PanSeconds = 5, Pan = 100, ModelsWidth = 1320;

    public SolidRenderer[] models = [];

    /// <summary>The keys of what is said with the first and with the third solid.</summary>
    public (string First, string Second) lines;

    public bool closes;

    protected override async Task Run()
    {
        // What is still closed is looked at for a moment.
        if (!closes)
            await Pause(1);
        await Task.WhenAll(Speak(), Fold());
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var model in models)
            model.Open = closes ? 1 : 0;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = camera.Node.Position with { X = 0 };
    }

    /// <summary>How far the view can go on a screen of this width: the place doesn't end, and no net is cut off.</summary>
    private static float Room(float width) => System.Math.Clamp(MathF.Min(Backdrop.Width - width, width - ModelsWidth) / 2, 0, Pan);

    private async Task Speak()
    {
        await Task.WhenAll(Say(lines.First), Pause(2 * Interval));
        await Say(lines.Second);
    }

    private async Task Fold()
    {
        foreach (var (i, model) in (closes ? models.Reverse() : models).Index())
        {
            // The view goes along.
            if (i == 1)
                Game.Screen.MainCamera!.Node.MoveXTo(Room(Game.Screen.Size.X), PanSeconds).Ease(Ease.Linear);
            SoundLoader.PlaySfxFromKey(MS606_SoundKey.mn619_cementcrack_4);
            Tween.Between(model.Open, closes ? 0 : 1, OpenSeconds, open => model.Open = open).Ease(Ease.InOutSine).On(model.Node);
            await Pause(Interval);
        }
    }
}

using Tovana.Contents.Exp.E0161.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0161;

/// <summary>Tobi calls, and Bimo flies to him in a bubble.</summary>
public sealed class E0161_0_Manager : FennikExpStage
{
    public IncomingCall callRoot = null!;
    public FilmButton gunButton = null!;

    /// <summary>The seconds of the call in which the child sees itself.</summary>
    public float camOnTime = 3, camOffTime = 19.5f;

    protected override async Task Run()
    {
        await PlayVideo_1(0);
        await ChangeScene(() => expShare.EndVideo(0));
        await callRoot.Take(E0161_SoundKey.bi_11, Visit);
        await PlayVideo_1(1, events: [new(camOnTime, () => expShare.ActiveCam(true)), new(camOffTime, () => expShare.ActiveCam(false))]);
        expShare.ActiveCam(false);
        await PlayVideo_1(2, isLoop: true);
        await Say(E0161_SoundKey.bi_1);
        await gunButton.Press(Visit);
        await PlayVideo_1(3);
        CompleteStage();
    }
}

/*
 * Builds a mission of four stages, and writes into their public fields the nodes that their Run
 * methods use later: a call to take, snow to wipe off its picture, a blue light to press, then
 * heaps and a cloud to rub away. Places and pictures are shared with the films of SnowedInPhone
 * and UpTheMountain, so that play goes on where a film stops.
 */
namespace Tovana.Contents.Exp.E0761;

/// <summary>Somebody calls whose phone lies in the snow. The child wipes the picture free, and clears the way up to a goat.</summary>
public sealed class E0761Scene : MissionScene
{
    /// <summary>Each thing gets smaller while it is rubbed, and needs a stroke more.</summary>
    private const int HeapStrokes = 3, CloudStrokes = 5;

    /// <summary>
    /// In the order in which the stages play them. The list is made once, but it holds methods, so
    /// each call makes a new storyboard.
    /// </summary>
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        SnowedInPhone.Rings, SnowedInPhone.ShowsAnEye, SnowedInPhone.IsClean, UpTheMountain.WaitsForTheSiren,
        UpTheMountain.SetsOff, UpTheMountain.StandsBeforeSnow, UpTheMountain.DrivesOn, UpTheMountain.LooksUp, UpTheMountain.CannotReachHim,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFD9F2), steps: 3);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(620, 280), new(480, 360)));
        scene.Stage<E0761_Stage_1>(static stage =>
        {
            SnowedInPhone.Field.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-530, -330), size: 1.3f);
            stage.callPage = IncomingCall.Add(stage.Node, Rigs.Prop(CallPicture.Unknown, CallPicture.UnknownHeight), Color.Rgb(0xCFE4F6));
        });
        scene.Stage<E0761_Stage_2>(static stage =>
        {
            // The orders stack the call: goat 1, falling snow 5, snow to wipe 10, phone and paws
            // 20.
            CallPicture.View.AddTo(stage.Node);
            stage.Node.Picture(CallPicture.Frame, default, order: CallPicture.FrameOrder);
            stage.goat = stage.Node.Figure(MountainRescue.Milo, CallPicture.Near, CallPicture.NearSize, order: 1);
            stage.snowImage = stage.Node.PaintSurface(default, CallPicture.Screen, order: 10, cover: CallPicture.Snow);
            (stage.snowImage.Goal, stage.snowImage.Brush) = (0.9f, PaintBrush.Eraser(190));
            stage.particle = stage.Node.Effect(Particles.Snow, order: 5);
        });
        scene.Stage<E0761_Stage_3>(static stage =>
        {
            Backdrops.AmongPeaks.AddTo(stage.Node);
            // It covers the one on the roof, so that there is only one blue light.
            stage.touchEvent = FilmButton.Add(stage.Node.OverFilm(), UpTheMountain.BlueLight, new(85, 110), 280, E0761_SoundKey.waterpop);
        });
        scene.Stage<E0761_Stage_4>(static stage =>
        {
            UpTheMountain.Village.AddTo(stage.Node);
            // Three places share one wiper; the cloud has a single place, and gets a wider area
            // around it instead.
            stage.game = E0761_4_Game.Add(stage.Node.OverFilm("snow"), HeapStrokes, E0761_SoundKey.draw, UpTheMountain.Heap, UpTheMountain.HeapHeight, UpTheMountain.Heaps);
            stage.game2 = E0761_4_Game.Add(stage.Node.OverFilm("cloud"), CloudStrokes, E0761_SoundKey.cloud, Things.Fog(), UpTheMountain.CloudHeight, UpTheMountain.Cloud);
            stage.game2.drifts = true;
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
        });
    }
}

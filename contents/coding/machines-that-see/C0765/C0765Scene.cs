using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.FaceRecognition;

namespace Tovana.Contents.Coding.C0765;

/// <summary>A party of funny faces: in a magic mirror the child wears glasses, a moustache and earrings that it has painted.</summary>
public sealed class C0765Scene : MagicMirrorScene
{
    private static readonly Color s_wall = Color.Rgb(0xFFD9A0);
    private static readonly Backdrop s_party = Backdrops.DressingRoom;

    protected override void Build()
    {
        var scene = Begin<C0765_Entry>();
        var permission = new CameraPermissionChecker();
        scene.Stage<C0765_IntroStage>(stage =>
        {
            stage.permission = permission;
            Backdrops.Room.At(Daytime.Evening).AddTo(stage.Node);
            stage.call = IncomingCall.Add(stage.Node, Cast.Zerodavi, s_wall);
            // Whoever hears it may answer.
            stage.call.ringsAlone = stage.call.speaksAlone = 0;
            stage.videoRoot = new Node("video", stage.Node);
            stage.videoRoot.Picture(Screen, Vector2.Zero, order: 10);
            stage.zerodavi = stage.videoRoot.Figure(Cast.Zerodavi, new(0, -330), 1.7f, order: 11);
            stage.numberUI = stage.videoRoot.Picture(Number, new(-370, 275), order: 12).Node;
        });
        scene.Stage<PlavoFaceRecognition_Stage>(stage =>
        {
            AddPainting(stage, scene.Share, Cast.Zerodavi).introNarration = C0765_SoundKey.kr_c0765_pong_03;
            var mirror = AddMirror(stage, s_party, MirrorLook.Bust(Guests.Get("mother")));
            mirror.permission = permission;
            (mirror.taskNarration, mirror.lookNarration) = (C0765_SoundKey.kr_c0765_pong_04, C0765_SoundKey.kr_c0765_pong_05);
            (mirror.lostNarration, mirror.drawnNarration) = (C0765_SoundKey.kr_c0765_pong_06, C0765_SoundKey.kr_c0765_chf3_01);
            AddItems(mirror, scene.Share, Finery.Glasses, FaceRecognition_Define.Eyes);
            AddItems(mirror, scene.Share, Finery.Moustaches, FaceRecognition_Define.Philtrum);
            AddItems(mirror, scene.Share, Finery.Earrings, FaceRecognition_Define.RightEar, FaceRecognition_Define.LeftEar);
            AddPhoto(stage, s_party).narration = C0765_SoundKey.PhotoTask;
        });
        scene.Stage<PlavoFaceRecognition_OutroStage>(static stage =>
        {
            s_party.AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(140, 40), order: 10);
            stage.friend = stage.Node.Figure(Cast.Zerodavi, new(-560, -430), 1.3f, order: 30);
            (stage.praise, stage.task, stage.farewell) = (C0765_SoundKey.kr_c0765_pong_07, C0765_SoundKey.LookTask, C0765_SoundKey.kr_l_pp_03_05);
        });
    }

    private static Picture Number { get; } = Picture.Draw("number of a caller", 360, 90, static p =>
    {
        p.Fill(Craft.Box(0, 0, 356, 86, 43), Color.Rgb(0x35B968));
        p.Text("555-0142", Rect.Around(new(0, 4), new(320, 70)), new() { Size = 54, Color = Color.White, Align = new(0.5f) });
    });

    private static Picture Screen { get; } = Picture.Draw("video call", 1240, 800, static p =>
    {
        p.Solid(Craft.Box(0, 0, 1230, 790, 70), Color.Rgb(0x3B3A5A), 12);
        p.Fill(Craft.Box(0, 4, 1170, 720, 46), s_wall);
    });
}

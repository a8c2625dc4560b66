/*
 * Sets up three stages: a dark intro with the actors, the face painting with its mirror and photo,
 * and an outro that shows the framed photo. One permission checker is made here and given to both
 * the intro, which asks at its end, and the mirror. The painting, the mirror's choices and the
 * photo belong to a single stage, and scene.Share is handed to both the painting and the choices.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.FaceRecognition;

namespace Tovana.Contents.Coding.C1165;

/// <summary>Behind a stage: the child paints make-up, and sees it on its cheeks. Two actors step into the photo.</summary>
public sealed class C1165Scene : MagicMirrorScene
{
    /// <summary>
    /// The magician stands 20 higher and one order lower than the king, which puts him a step
    /// behind.
    /// </summary>
    private const float Floor = -330;

    protected override void Build()
    {
        var scene = Begin<PlavoFaceRecognition_Entry>();
        var permission = new CameraPermissionChecker();
        scene.Stage<C1165_IntroStage>(stage =>
        {
            stage.permission = permission;
            Backdrops.Stage.AddTo(stage.Node);
            stage.girl = stage.Node.Figure(Guests.Get("girl"), new(-420, Floor), order: 10, height: 430);
            stage.king = stage.Node.Figure(Guests.Get("boy"), new(310, Floor), order: 10, height: 430);
            stage.magician = stage.Node.Figure(Guests.Get("child"), new(560, Floor + 20), order: 9, height: 430);
            Costumes.Put(stage.king, stage.magician);
            stage.dark = stage.Node.Picture(Things.Darkness(), default, order: 40);
            // The order is above that of the darkness, 40, so the unlit bulb can be seen while the
            // actors are still dimmed.
            stage.lamp = StageLamp.Add(stage.Node, new(-20, 190), order: 50);
            // The intro reads exactly these two by index: first close to the girl, then back to
            // the middle, where the lamp is in view.
            stage.stops = [new(new(-300, -110), 340, Seconds: 1), new(Vector2.Zero, Seconds: 2)];
        });
        scene.Stage<PlavoFaceRecognition_Stage>(stage =>
        {
            var painting = AddPainting(stage, scene.Share, Cast.Vovev);
            (painting.introNarration, painting.taskNarration) = (C1165_SoundKey.kr_c1165_pk2_01, C1165_SoundKey.kr_c1165_pk2_02);
            var mirror = AddMirror(stage, Backdrops.Backstage, MirrorLook.Bust(Guests.Get("girl")), hasLamps: true);
            mirror.permission = permission;
            (mirror.taskNarration, mirror.lookNarration) = (C1165_SoundKey.kr_c1165_pk2_03, C1165_SoundKey.kr_c1165_pk2_04);
            (mirror.lostNarration, mirror.drawnNarration) = (C1165_SoundKey.kr_c1165_pk2_05, C1165_SoundKey.kr_c1165_chf3_02);
            // The right cheek is named before the left, as in CheekPaint.Choices, where each
            // choice gives the right cheek's paint first. Swapping them here would put the star
            // and the heart on the wrong sides.
            AddChoices(mirror, scene.Share, CheekPaint.Choices, FaceRecognition_Define.RightCheek, FaceRecognition_Define.LeftCheek);
            AddFriends(mirror, Guests.Get("boy"), Guests.Get("child"));
            // Only possible after AddFriends, whose order decides the roles: the boy gets the
            // crown and the child the top hat, as in the intro.
            Costumes.Put(mirror.friends[0], mirror.friends[1]);
            AddPhoto(stage, Backdrops.Backstage).narration = C1165_SoundKey.PhotoTask;
        });
        scene.Stage<PlavoFaceRecognition_OutroStage>(static stage =>
        {
            Backdrops.Backstage.AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(140, 40), order: 10);
            stage.friend = stage.Node.Figure(Cast.Vovev, new(-560, -430), 1.3f, order: 30);
            stage.opening = C1165_SoundKey.c0562_go_5;
            (stage.praise, stage.task, stage.farewell) = (C1165_SoundKey.kr_c1165_pk2_06, C1165_SoundKey.LookTask, C1165_SoundKey.kr_com_pk_10_01);
        });
    }
}

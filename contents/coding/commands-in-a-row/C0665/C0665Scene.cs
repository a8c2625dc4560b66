/*
 * Builds the lesson in three stages: painting, coding and the photo. The coding stage gets a
 * painting phase and a coding phase, and AddCity furnishes the latter with buildings, projected
 * light, onlookers and, through AddButtons, the show effects. Painting and coding share the
 * pattern manager set on scene.Share. Buildings and projections all stand at s_building, so that
 * the light falls on whichever building is there.
 */
using Command = Tovana.Contents.Coding.C0665.C0665_CodingStage.C0665_CommandType;

namespace Tovana.Contents.Coding.C0665;

/// <summary>The night of lights: what the child paints shines on a theatre, a tower and a castle, and moves there as its script says.</summary>
public sealed class C0665Scene : PaintAndCodeScene
{
    private const float Ground = -206;
    /// <summary>
    /// Below the square at order 3, so beams and fireworks stay behind it.
    /// </summary>
    private const int BeamOrder = 2;

    /// <summary>
    /// The centre of a building, half its height above the ground, which puts its foot on the
    /// ground line.
    /// </summary>
    private static readonly Vector2 s_building = new(0, Ground + (Landmark.Height / 2));

    protected override void Build()
    {
        var scene = Begin<PlavoCodingPaint_Entry>();
        // Set before the stages are declared, since the coding stage hands this share to its
        // phases and its pattern choices.
        scene.Share.patternTextureManager = new PatternTextureManager2();
        scene.Stage<C0665_IntroStage>(static stage =>
        {
            Backdrops.Park.At(Daytime.Night).AddTo(stage.Node);
            stage.Node.Picture(CityPictures.Square, new(0, Ground), order: 3);
            stage.building = C0665_Building.Add(stage.Node, Landmark.Theatre, s_building);
            stage.light = Projection.Add(stage.Node, s_building);
            stage.painter = stage.Node.Figure(Cast.Vezez, new(-420, -480), 1.3f, order: 20);
            stage.AddPage(new(420, -220), (Pictures.Star, new(0, 10), 200), (Things.Piece(Form.Star, Colors.Pink, 90), new(-124, -120), 84), (Things.Piece(Form.Star, Colors.Blue, 90), new(124, 116), 84));
            (stage.whilePainting, stage.whenWorn) = (C0665_SoundKey.kr_c0665_po_01, C0665_SoundKey.NarStarsOnTheatre);
            stage.sparks = stage.Node.Effect(Particles.Stars);
        });
        scene.Stage<C0665_CodingStage>(stage =>
        {
            // Must run before the next line, which looks up the painting phase in phaseObjectDict
            // and would throw if it were not there.
            AddPhases<PlavoCodingPaint_PaintPhase, C0665_CodingPhase>(stage, scene.Share, phase => AddCity(stage, phase));
            Onlooker(stage.phaseObjectDict[PlavoCodingPaint_CodingStage.EPhase.Paint].Node, Cast.Vezez, 1.2f, feet: -20, order: 10);
            stage.AddCoding(
                PatternBlock(Command.Pattern),
                new(Command.Clockwise, CityPictures.Turn(clockwise: true), Colors.Blue),
                new(Command.Counterclockwise, CityPictures.Turn(clockwise: false), Colors.Blue),
                new(Command.ScaleDown, CityPictures.Size(grows: false), Colors.Pink),
                new(Command.ScaleUp, CityPictures.Size(grows: true), Colors.Orange),
                new(Command.Flow, CityPictures.Flow, Colors.Green),
                new(Command.Shine, Pictures.Get("sparkles"), Colors.Yellow));
            AddPatternChoices(stage, scene.Share, Command.Pattern);
            // The expected script: the pattern repeated, then clockwise, larger and shining. The
            // pattern step carries a value as well, the other steps are bare commands.
            stage.answer = [stage.Step(Command.Pattern, EPatternType.Repeat), Command.Clockwise, Command.ScaleUp, Command.Shine];
        });
        scene.Stage<AdmiredPhotoStage>(static stage =>
        {
            Backdrops.Park.At(Daytime.Night).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 40), order: 300, color: Colors.Yellow);
            // Order 320 puts the friend in front of the photo at 300.
            stage.friend = Onlooker(stage.Node, Cast.Vezez, 1.3f, feet: 60, order: 320);
            (stage.praise, stage.tick, stage.goodbye) = (C0665_SoundKey.kr_c0665_po_05, C0665_SoundKey.NarTapTick, C0665_SoundKey.NarGoodbye);
        });
    }

    private static void AddCity(C0665_CodingStage stage, C0665_CodingPhase phase)
    {
        stage.sky = Backdrops.Park.At(Daytime.Evening).AddTo(phase.Node).FadesInto(Daytime.Night);
        phase.Node.Picture(CityPictures.Square, new(0, Ground), order: 3);
        // All landmarks are made now and on the same spot. The "next building" button moves on
        // through phase.ChangeNextBuilding.
        phase.buildings = [.. Landmark.All.Select(look => C0665_Building.Add(phase.Node, look, s_building))];
        phase.glowImage = Projection.Add(phase.Node, s_building);
        stage.vezez = phase.Node.Figure(Cast.Vezez, new(-590, Ground - 4), order: 12, height: 230);
        // Six friends stand 230 apart, from x = -575 to 575. Every second one is 30 higher and one
        // order lower, which makes a back row behind the others.
        stage.crowd = [.. new[] { Cast.Komi, Cast.Dozo, Cast.Ziri, Cast.Bimo, Cast.Vovev, Cast.Dodu }.Select((friend, i) => phase.Node.Figure(friend, new((i - 2.5f) * 230, -600 + (i % 2 * 30)), 0.9f, order: 30 - (i % 2)))];
        stage.fans = [.. new[] { (Cast.Vuda, -476f), (Cast.Rudov, 530), (Cast.Veziz, 646) }.Select(fan =>
        {
            var figure = phase.Node.Figure(fan.Item1, new(fan.Item2, Ground - 4), order: 13, height: 190);
            // Those right of the middle are mirrored, so the two sides face opposite ways.
            figure.Skeleton.ScaleX = fan.Item2 > 0 ? -1 : 1;
            return figure;
        })];
        AddButtons(stage, phase);
    }

    /// <summary>All that can be added to the show.</summary>
    private static void AddButtons(C0665_CodingStage stage, C0665_CodingPhase phase)
    {
        // The buttons come before the effects because they are the keys of the dictionary, and the
        // fireworks and the next building also keep their own button as toggle. The third argument
        // is the side, -1 or 1, and the fourth tells buttons on one side apart.
        var (windows, beams, rocket, next) = (
            ShowButtons.Add(phase.Node, ShowButtons.Knob(CityPictures.Window), -1, 60),
            ShowButtons.Add(phase.Node, ShowButtons.Knob(CityPictures.Beams), -1, -70),
            ShowButtons.Add(phase.Node, ShowButtons.Knob(Pictures.Get("fireworks")), 1, 220),
            ShowButtons.Add(phase.Node, ShowButtons.Knob(Pictures.Get("castle")), 1, 90));
        stage.stageEffectDict = new Dictionary<CodingButton, C1163_StageEffect>
        {
            [windows] = Effect<C0665_BuildingLightEffect>("windows", C0665_SoundKey.c0963_switch3, effect => effect.codingPhase = phase),
            [beams] = Effect<C0665_LightEffect>("searchlights", C0665_SoundKey.Searchlights, effect => effect.beams = [.. new[] { -520f, 520 }.Select(Beam)]),
            [rocket] = Effect<C0665_Fireworks>("fireworks", "", effect => (effect.toggle, effect.particles) = (rocket, phase.Node.Effect(Particles.Firework, at: new(0, 160), order: BeamOrder))),
            [next] = Effect<C0665_BuildingChangeEffect>("next building", C0665_SoundKey.mn417_starmove_1, effect => (effect.toggle, effect.duration, effect.action) = (next, 1, phase.ChangeNextBuilding)),
        };

        // Gives each effect a node of its own under the phase. The sound is set before the
        // callback runs, so a callback could still replace it.
        T Effect<T>(string name, string sound, Action<T> set) where T : C1163_StageEffect, new() => new Node(name, phase.Node).Add<T>(effect =>
        {
            effect.onSoundKey = sound;
            set(effect);
        });

        // The node sits on the ground and the picture is raised by half its length, so the node's
        // origin is the beam's lower end and a turn of the node swings the beam from its foot.
        Node Beam(float x)
        {
            var foot = new Node("beam", phase.Node) { LocalPosition = new(x, Ground, 0) };
            foot.Picture(CityPictures.Beam, new(0, CityPictures.BeamLength / 2), order: BeamOrder);
            return foot;
        }
    }
}

using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>
/// A lecture that is a game of sums on a keypad. The board is laid here; the lecture tells the story, says which sums there are, and
/// draws who climbs where.
/// </summary>
public abstract class KeypadGameScene : Lecture
{
    private const float QuestionX = 140, RestY = 60, LineY = 222, ColumnY = 120, KeypadY = -350, MapFromEdge = 165, ButtonSize = 230;

    /// <param name="cover">The colour between the story, the questions and the result.</param>
    /// <param name="place">Where the questions are asked.</param>
    protected LectureScene<FennikArithmeticEntry, FennikArithmeticStageController, StageBase> Begin(Color cover, Backdrop place)
    {
        var scene = Begin<FennikArithmeticStageController>(cover, Hesitation.Long);
        var game = scene.Share;
        place.AddTo(game.board);
        game.keyPad = FennikMathKeypad.Add(game.board, new(QuestionX, KeypadY));
        game.topUI = FennikMathTopUI.Add(game.board, new(QuestionX, 470));
        game.topUI.startTrail = new(QuestionX, 60);
        return scene;
    }

    /// <summary>The same with a game of the lecture's own; its board is still empty.</summary>
    protected LectureScene<FennikArithmeticEntry, T, StageBase> Begin<T>(Color cover, float secondsToHint) where T : KeypadGame, new()
    {
        var scene = new LectureScene<FennikArithmeticEntry, T, StageBase>(Code);
        scene.Entry.isStartBgm = true;
        scene.Stage<KeypadStage>(stage => stage.noReactionGuideInterval = secondsToHint);
        var image = SceneBasics.AddCover(cover);
        scene.Share.fullFade = image.Node.Add<CanvasFader>(own => own.fadeImage = image);
        scene.Share.board = new Node("board", scene.Share.Node);
        return scene;
    }

    /// <summary>Somebody who asks one kind of question.</summary>
    /// <param name="size">How large the sums are written.</param>
    protected static T AddQuestions<T>(FennikArithmeticStageController game, float size = 1.35f) where T : FennikMathCommon, new() =>
        new Node(typeof(T).Name, game.board).Add<T>(type => (type.size, type.restPlace, type.workingPlace) = (size, new(QuestionX, RestY), new(QuestionX, type is ColumnQuestion ? ColumnY : LineY)));

    /// <summary>The story at the beginning: somebody arrives.</summary>
    protected static void AddIntro(FennikArithmeticStageController game, Backdrop place, SkeletonData hero, Vector2 from, Vector2 to, string firstNarration, string secondNarration)
    {
        var intro = AddIntro<FennikArithmeticIntro>(game, place, firstNarration, secondNarration);
        (intro.anim, intro.goal) = (intro.Node.Figure(hero, from, order: 10), to);
    }

    /// <summary>A story of the lecture's own.</summary>
    protected static T AddIntro<T>(FennikArithmeticStageController game, Backdrop place, string firstNarration, string secondNarration) where T : FennikArithmeticIntro, new()
    {
        var intro = Scene("intro", game, place).Add<T>();
        (intro.firstNarration, intro.secondNarration) = (firstNarration, secondNarration);
        game.intro = intro;
        return intro;
    }

    /// <summary>The way at the left edge of the screen.</summary>
    /// <param name="steps">Where the climber waits, and the way from the first step to the last, as seen from the middle of the picture.</param>
    protected static FennikArithmeticMiniMap AddWay(FennikArithmeticStageController game, Picture way, SkeletonData climber, float size, params Vector2[] steps) =>
        AddWay<FennikArithmeticMiniMap>(game, way, climber, size, steps);

    /// <summary>A way on which more happens than that somebody climbs.</summary>
    protected static T AddWay<T>(FennikArithmeticStageController game, Picture way, SkeletonData climber, float size, params Vector2[] steps) where T : FennikArithmeticMiniMap, new()
    {
        var map = new Node("way", game.board);
        map.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), new(MapFromEdge, 0)));
        map.Picture(way, Vector2.Zero, order: 60);
        var side = map.Add<T>(own => (own.miniAnim, own.miniMoveTr) = (map.Figure(climber, steps[0], size, order: 70), steps));
        game.sideDirection = side;
        return side;
    }

    /// <summary>Land before the sky in which the questions are asked. It sinks while somebody gets higher.</summary>
    protected static void AddLand(FennikArithmeticStageController game, Backdrop place, float sinking)
    {
        var land = new Node("land", game.board);
        foreach (var (order, layer) in place.Layers.Skip(1).Take(2).Index())
            if (layer is not null)
                land.Picture(layer, Vector2.Zero, Backdrop.Height, order + 1);
        (game.sideDirection.land, game.sideDirection.sinking) = (land, sinking);
    }

    /// <summary>The scenes at the end; the lecture fills them.</summary>
    protected static FennikArithmeticResult AddResult(KeypadGame game, Backdrop place) => AddResult<FennikArithmeticResult>(game, place);

    /// <summary>An end in which more happens.</summary>
    protected static T AddResult<T>(KeypadGame game, Backdrop place) where T : FennikArithmeticResult, new()
    {
        var result = Scene("result", game, place).Add<T>();
        game.result = result;
        (result.clearRoot, result.failRoot) = (new("won", result.Node), new("lost", result.Node));
        (result.retryButton, result.endButton) = (Button(Symbol.Again, Colors.Green, -160), Button(Symbol.Home, Colors.Orange, 160));
        return result;

        ClickableObject Button(Symbol symbol, Color color, float x)
        {
            var look = Things.Button(symbol, color, ButtonSize);
            return result.failRoot.Picture(look, new(x, -60), order: 100).Node.Add<ClickableObject>();
        }
    }

    private static Node Scene(string name, KeypadGame game, Backdrop place)
    {
        var scene = new Node(name, game.Node);
        place.AddTo(scene);
        return scene;
    }
}

/*
 * Builds a small lecture in code, with stages that tests can finish by a tap or a drag. AddTo
 * registers the sounds and hands the game a function that fills the scene; the second overload
 * lets a test bring its own entry and stages. Each stage puts its cards up in StartStage and calls
 * CompleteStage when the child has done what is asked. SampleStage adds a switch that makes
 * loading fail.
 */
namespace Tovana.App.Tests;

/// <summary>A lecture of three kinds of stages: tap, drag, and a group of two.</summary>
internal static class SampleLecture
{
    public const string Code = "MT101";

    /// <summary>Makes the lecture known; the stages with these numbers, counted from 1, can't be loaded.</summary>
    public static void AddTo(Game game, params int[] broken)
    {
        AddTo<BasicEntry>(game, scene =>
        {
            // Counts the stages in the order they are set up: tap 1, drag 2, and the two taps in
            // the group 3 and 4. The group itself gets no number. The count starts again whenever
            // the scene is filled, so the same stages are broken each time.
            var number = 0;
            scene.Stage<TapStage>(Number);
            scene.Stage<DragStage>(Number);
            scene.Stage<StageGroupBase<StageBase>>(group =>
            {
                scene.Stage<TapStage>(group, Number);
                scene.Stage<TapStage>(group, Number);
            });

            void Number(SampleStage stage) => stage.IsBroken = broken.Contains(++number);
        });
    }

    /// <summary>The same with other stages.</summary>
    public static void AddTo<TEntry>(Game game, Action<LectureScene<TEntry, ShareData, StageBase>> build) where TEntry : EntryBase<StageBase>, new()
    {
        // The clips are silent. Their keys must match the second value of each sound listed below;
        // the music has twenty times as many samples as the others.
        foreach (var key in new[] { "music", "task", "clear", "bye" })
            game.Assets.Add(key, () => new SoundClip(key, new float[key == "music" ? 441000 : 22050]));
        game.AddLecture(Code, [new("BGM", "music", 0.4f, SoundType.BGM), new("Task", "task"), new("Clear", "clear", 1, SoundType.Sfx), new("LastWords", "bye")], build);
    }

    public static Sprite Card { get; } = new(Picture.Draw("card", 200, 200, static painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(200)), 30), Color.Rgb(0xFF7766))));
}

/// <summary>A stage that may be impossible to load.</summary>
internal abstract class SampleStage : StageBase
{
    public bool IsBroken { get; set; }

    /// <summary>
    /// The failure comes in the returned task and isn't thrown by the call, so a caller meets it
    /// when awaiting, as with a real loading error.
    /// </summary>
    public override Task Load(string resourceCode, Action<float>? onProgressChange = null) =>
        IsBroken ? Task.FromException(new IOException("broken")) : base.Load(resourceCode, onProgressChange);
}

/// <summary>Asks for a tap on the right one of two cards.</summary>
internal sealed class TapStage : SampleStage
{
    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        // A wrong tap is only counted; the stage stays open for another try.
        AddCard("wrong", -200, () => StageResult!.AddWrongCount());
        AddCard("right", 200, () =>
        {
            StageResult!.AddCorrectCount();
            // Closed before completing, so that a further tap on either card does nothing.
            Interact!.CanInteract = false;
            CompleteStage();
        });
        // Taps count only from the moment the sound calls back. The guide for a child who doesn't
        // react starts then too, so listening isn't taken for hesitating.
        SoundLoader.PlayFromKey("Task", () =>
        {
            Interact!.CanInteract = true;
            NoReactionGuide!.StartDelayGuide();
        });
    }

    private void AddCard(string name, float x, Action tapped)
    {
        var card = new Node(name, Node) { LocalPosition = new Vector3(x, 0, 0) };
        card.Add<SpriteRenderer>(renderer => renderer.Sprite = SampleLecture.Card);
        card.Add<BoxCollider>();
        card.Add<Card>(part => part.Tapped = () =>
        {
            // Asked at each tap, not when the card is made, because the answer changes while the
            // stage runs.
            if (Interact!.CanInteract)
                tapped();
        });
    }

    private sealed class Card : Component, IPointerClick
    {
        public Action Tapped { get; set; } = static () => { };
        public void OnPointerClick(PointerEvent pointer) => Tapped();
    }
}

/// <summary>Asks to drag a card far enough to the right.</summary>
internal sealed class DragStage : SampleStage
{
    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        var card = new Node("card", Node);
        card.Add<SpriteRenderer>(renderer => renderer.Sprite = SampleLecture.Card);
        card.Add<BoxCollider>();
        // The card can be dragged at once, as Mover doesn't look at CanInteract.
        card.Add<Mover>(mover => mover.Arrived = CompleteStage);
    }

    private sealed class Mover : Component, IDrag, IDragEnd
    {
        public Action Arrived { get; set; } = static () => { };
        public void OnDrag(PointerEvent pointer) => Node.Position = pointer.WorldPosition;

        public void OnDragEnd(PointerEvent pointer)
        {
            // Judged only on letting go. At 300 or less the card stays where it was dropped and
            // can be dragged again; a drop at 400 completes the stage.
            if (Node.Position.X > 300)
                Arrived();
        }
    }
}

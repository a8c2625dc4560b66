/*
 * Tries out dragging and tapping, with the rules kept either by one controller for the whole table
 * or by the pieces themselves. The methods lay out pieces, give them an index, a name or a
 * callback, and let the callbacks write the stage's text, so that one sees what was reported.
 * OrderController, FruitController and MeadowController are added after their pieces. The two
 * quizzes are built up inactive and are started by Play as the last step.
 */
using Tovana.SchoolDebug.Pieces;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT481Scene : KitScene
{
    private const float Apart = 330;

    private static readonly string[] s_things = ["red apple", "teddy bear", "banana"];

    public override string Title => "Carried and tapped: one who decides for all, and pieces that tell of it";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("ClickController", ShowOrder),
        ("PlavoDragController", ShowFruit),
        ("TuvekDragContol", ShowMeadow),
        ("YarloDragManager", ShowManager),
        ("DragAndDropNotifier", ShowNotifier),
        ("FennikDragEventObject", ShowIndex),
        ("DragAndTouch_CanvasObject", ShowCard),
        ("RuskelDragAndDrop", ShowAreas),
        ("FennikUIColliderTriggerIndex", ShowGates),
        ("KrunetBaseDragStage", ShowQuiz),
        ("BaseClickAndDragItem", ShowEither),
    ];

    private static void ShowOrder(KitStage stage)
    {
        for (var i = 0; i < 3; i++)
        {
            var card = stage.Table.Picture(Things.Card($"{i + 1}", Colors.Eight[i]), new((i - 0.5f) * Apart, 0), 230, order: 10).Node;
            card.Area(new(230));
            // The for loop has one i for all its rounds, so this relies on running within Add; run
            // later it would read 3. The index counts from 0 while the card shows 1 to 3.
            card.Add<FennikClickAbleObject>(own => own.index = i);
        }
        stage.Table.Add<OrderController>(own => own.tell = text => stage.Text = text);
        stage.Text = "They may be touched in their order.";
    }

    private static void ShowFruit(KitStage stage)
    {
        LayThings<PlavoDraggableObject>(stage);
        stage.Table.Add<FruitController>();
        stage.Text = "Only fruit may be taken.";
    }

    private static void ShowMeadow(KitStage stage)
    {
        // One rectangle serves both as the picture and as the limit, from -200 to 500 across and
        // -350 to 350 upwards; change it here and both stay alike.
        var meadow = Rect.Around(new(150, 0), new(700));
        stage.Table.Picture(Pictures.Get("green square"), meadow.Center, meadow.Height);
        LayThings<TuvekDragableObject>(stage);
        stage.Table.Add<MeadowController>(own => own.meadow = meadow);
        stage.Text = "They can't leave the meadow.";
    }

    private static void LayThings<T>(KitStage stage) where T : PlavoDraggableObject, new()
    {
        // The node is named after its thing, so a controller that is given only the piece can tell
        // an apple from a teddy bear.
        foreach (var (i, name) in s_things.Index())
            stage.Thing(name, 150 + ((i - 1) * 220), size: 180).Add<T>().Node.Name = name;
    }

    private static void ShowManager(KitStage stage)
    {
        var (manager, basket) = (new YarloDragManager().AddTo(stage.Table), stage.Thing("basket", 450, size: 330));
        var slot = basket.Add<DropSlot_Object>(static slot => slot.Room = 3);
        slot.Changed += () => stage.Text = $"{slot.Pieces.Count} of {s_things.Length} are in the basket.";
        foreach (var (i, name) in s_things.Index())
        {
            var thing = stage.Thing(name, (i - 1) * 220, -200, 150);
            thing.Get<SpriteRenderer>()!.SortingOrder = 20;
            manager.AddListener(thing, (_, _) => stage.Text = $"Somebody takes the {name} ...", onDragEnd: (_, _) => stage.Text = $"... and lets go of the {name}.");
        }
        stage.Button("nothing is loose any more", manager.Dispose);
    }

    private static void ShowNotifier(KitStage stage)
    {
        var wheel = stage.Thing("compass", 100, size: 330);
        var notifier = wheel.Add<DragAndDropNotifier>();
        notifier.OnBeginDragSubject.Subscribe(_ => stage.Text = "It hears of a finger ...").AddTo(wheel);
        // Only the angle around z is set, from the wheel's place to the finger; the wheel itself
        // stays where it is.
        notifier.OnDragSubject.Subscribe(pointer => wheel.LocalAngles = new(0, 0, TrovikMathUtility.LookToDegree(wheel.Position, pointer.WorldPosition))).AddTo(wheel);
        notifier.OnEndDragSubject.Subscribe(_ => stage.Text = "... and that it is gone.").AddTo(wheel);
        stage.Text = "It only tells of drags; the table turns it.";
        // CanDrag is asked with an empty event and its answer becomes the new lock: true when
        // free, so it locks, and false when locked, so it opens.
        stage.Button("lock it, or not", () => notifier.SetDragLock(notifier.CanDrag(new PointerEvent())));
    }

    private static void ShowIndex(KitStage stage)
    {
        // The number is read from the dragged object and not from i, which shows that the event
        // hands over the right one; index 0 reads as number 1.
        foreach (var (i, name) in s_things.Index())
            stage.Thing(name, (i - 0.5f) * Apart).Add<FennikDragEventObject>(own => own.index = i).OnDragEvent += (_, dragged) => stage.Text = $"Somebody pulls at number {((FennikDragEventObject)dragged).index + 1}.";
    }

    private static void ShowCard(KitStage stage)
    {
        var card = stage.Board.Image(new Sprite(Things.Card("7", Colors.Blue))).Place(Corner.Middle, size: new(220, 260));
        card.Node.Add<TellingCard>(own => (own.ScreenOutCheck, own.tell) = (true, text => stage.Text = text));
        stage.Text = "It can't be pulled off the screen.";
    }

    private static void ShowAreas(KitStage stage)
    {
        Node[] sea = [stage.Thing("water wave", -200, 200), stage.Thing("water wave", 500, 200)], land = [stage.Thing("palm tree", 150, 200)];
        // The order of the areas gives the number that onEndDrag reports: 0 for the sea, 1 for the
        // land, and anything else for nowhere.
        var frog = stage.Thing("frog", 150, -200, 150).Add<RuskelDragAndDrop>(own => own.interactionAreas = [new() { areas = sea }, new() { areas = land }]);
        frog.Node.Get<SpriteRenderer>()!.SortingOrder = 20;
        frog.onEndDrag += (_, where) => stage.Text = where switch
        {
            0 => "It swims: both waves are one sea.",
            1 => "It sits under the palm tree.",
            _ => "It is nowhere.",
        };
        // Halfway between the waves at -200 and 500 lies 150, the very place of the palm tree.
        stage.Button("where is the middle of the sea?", () => frog.Node.MoveTo(frog.interactionAreas[0].Center, 0.5f));
    }

    private static void ShowGates(KitStage stage)
    {
        foreach (var (i, name) in new[] { "house", "castle" }.Index())
        {
            var door = stage.Thing(name, 150 + (i * 400), 100, 300).Add<FennikUIColliderTriggerIndex>(door => door.index = i + 1);
            door.SetInit(door => stage.Text = $"Somebody comes to door {door}.", door => stage.Text = $"Somebody leaves door {door}.");
        }
        var guest = stage.Thing("rabbit", -150, -250, 150);
        guest.Get<SpriteRenderer>()!.SortingOrder = 20;
        guest.Add<DragObject>();
        stage.Text = "Lead the rabbit to a door.";
    }

    /// <summary>A group whose first step is over at once, so that the question is number 1.</summary>
    private static void ShowQuiz(KitStage stage)
    {
        var group = new Node("group", stage.Table, active: false).Add<StageGroup>();
        var quiz = new Node("quiz", group.Node, active: false).Add<DragQuiz>();
        group.stages = [new Node("intro", group.Node, active: false).Add<BaseIntroStage>(), quiz];
        quiz.tell = text => stage.Text = text;
        quiz.quizDragItemList = quiz.Node.NumberCards<BaseDragItem>([3, 4, 5], new(150, -200));
        quiz.Node.Picture(Pictures.Get("basket"), new(150, 180), 300);
        // The place for 4 has the basket's own spot and size, so of 3, 4 and 5 only the 4 belongs
        // there.
        quiz.dropItemList = [quiz.Node.PlaceFor(4, new(150, 180), new(300))];
        quiz.successParticle = quiz.Node.Effect(Particles.Stars);
        // Play runs on by itself: Forget lets the method return without waiting for the quiz to
        // end.
        stage.Play(group).Forget();
    }

    private static void ShowEither(KitStage stage)
    {
        var quiz = new Node("quiz", stage.Table, active: false).Add<EitherQuiz>();
        quiz.tell = text => stage.Text = text;
        quiz.quizItemObjList = quiz.Node.NumberCards<BaseClickAndDragItem>([2, 5, 8], new(150, 0));
        // These are the numbers on the cards and not their positions 0 to 2.
        quiz.answerIndexList = [2, 5, 8];
        stage.Play(quiz).Forget();
    }
}

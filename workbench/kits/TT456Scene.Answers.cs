/*
 * Supplies the second half of the touching scene: guiding hands, a question with three answers,
 * click rules, pointer events, a strip of numbers and moves for groups. `Answers` pairs each label
 * with its method, and `Pieces` spreads the pairs in after its own. The methods set up a stage and
 * leave the rest to callbacks over captured locals. The question is the most involved: `Ask`
 * prepares a round, and the group calls `Judge` with the node that was chosen.
 */
namespace Tovana.SchoolDebug.Kits;

/// <content>Answers to choose from, hands that come again, and what groups do together.</content>
public sealed partial class TT456Scene
{
    private static IEnumerable<(string Name, Action<KitStage> Show)> Answers =>
    [
        ("HandGuide_Base", ShowPatientHand),
        ("TrovikStageUtility", ShowHelp),
        ("TouchExampleGrop_Base", ShowAnswers),
        ("TuvekClickObject", ShowRules),
        ("UITouchEvent", ShowEvents),
        ("VerticalTopdownSpinAnimator", ShowStrip),
        ("YarloUtil", ShowGroup),
    ];

    private static void ShowPatientHand(KitStage stage)
    {
        // With `Apart` at 330 the apple stands at x = -165 and the basket at 330.
        var (from, to) = (stage.Thing("red apple", -0.5f * Apart), stage.Thing("basket", Apart));
        var hand = stage.Table.Add<HandGuide_Base>();
        stage.Text = "It comes again and again, and by itself after five seconds.";
        stage.Button("tap", () => hand.StartTouchGuide(from.Position, NowPlay: true));
        stage.Button("tap without a pause", () => hand.StartTouchLoopGuide(from.Position, NowPlay: true));
        stage.Button("carry", () => hand.StartDragGuide(from.Position, to.Position, NowPlay: true));
        // `NowPlay: false` holds the hand back until the child has been idle for a while, where
        // the buttons above show it at once.
        stage.Button("carry when I hesitate", () => hand.StartDragGuide(from.Position, to.Position, NowPlay: false));
        stage.Button("stop", hand.StopHandGuid);
    }

    private static void ShowHelp(KitStage stage)
    {
        var (from, to) = (stage.Thing("red apple", -0.5f * Apart), stage.Thing("basket", Apart));
        var hand = LectureHandGuide.Create(stage.Table);
        // Kept between presses so that the guide of the last press can be ended.
        ScaleGuide? swelling = null;
        // The places are passed as functions, so the task can read them when it needs them and not
        // only at the press.
        stage.Button("carry", () => TrovikStageUtility.DragGuideTask(hand, () => from.Position, () => to.Position).Forget());
        stage.Button("tap", () => TrovikStageUtility.TouchGuideTask(hand, () => from.Position).Forget());
        stage.Button("swell", () =>
        {
            // The old guide must go before the `out` argument overwrites the variable, or it would
            // run on with nothing left to stop it. At the first press it is null and is skipped.
            swelling?.Dispose();
            TrovikStageUtility.GetStartScaleGuideTask(out swelling, from, to).Forget();
        });
    }

    private static void ShowAnswers(KitStage stage)
    {
        string[] pets = ["cat", "dog", "rabbit"];
        // Both arrays follow the order of `pets`, so one index means the same animal in all three;
        // `Judge` depends on this. The empty "place" nodes stand at x = -165, 165 and 495, while
        // the animals get no position here.
        var group = stage.Table.Add<TouchExampleGrop_Base>(group =>
        {
            group.ExampleRoot = [.. pets.Select((_, i) => new Node("place", stage.Table) { LocalPosition = new((i - 0.5f) * Apart, 0, 0) })];
            group.ExampleEvent = [.. pets.Select(name => stage.Thing(name).Add<TouchUISet_Base>())];
        });
        Ask();
        stage.Button("once more", Ask);

        // Runs once as the stage is built and again for "once more". The screen is set back first,
        // then the round gets its names, its right answer and its judge, and only then do the
        // animals appear.
        void Ask()
        {
            stage.Text = "Which one barks?";
            group.ScreenInit();
            group.SetStageData(pets, "dog", Judge);
            group.ExampleViewAnimationStart(null);
        }

        // Turns the chosen node back into a name through its index. The dog is found at 1,
        // `pets[1]` is "dog", and the answer is right; the rabbit at 2 shakes its head. The node
        // must belong to `ExampleEvent`, as the index is used directly.
        void Judge(Node pet)
        {
            var answer = Array.FindIndex(group.ExampleEvent, item => item.Node == pet);
            if (RuskelButtonUtil.IsAnswered(pets[answer], ["dog"]))
                group.ExampleAnswerAnimationStart(() => stage.Text = "The dog does.");
            else
                pet.SayNo();
        }
    }

    private static void ShowRules(KitStage stage)
    {
        var isOpen = true;
        var bell = stage.Thing("bell").Add<TuvekClickObject>();
        // Asked at each tap and reads the captured flag, so the button below takes effect at once
        // without any new subscription.
        bell.ClickPredicate += _ => isOpen;
        bell.OnClick += pointer => stage.Text = $"A tap at {pointer.ExScreenToWorldPosition().AsVector2():0}.";
        // The flag is turned first and the text follows its new value, so the first press gives
        // "It may not."
        stage.Button("it may be touched, or not", () => stage.Text = (isOpen = !isOpen) ? "It may." : "It may not.");
    }

    private static void ShowEvents(KitStage stage)
    {
        var told = new Queue<string>();
        var ear = stage.Thing("rabbit").Add<UITouchEvent>();
        ear.onStartPressEvent = _ => Tell("a finger");
        ear.onEndPressEvent = _ => Tell("it is gone");
        ear.onClickEvent = _ => Tell("a tap");
        ear.onDragStart = _ => Tell("a pull");
        ear.onDragEnd = _ => Tell("let go");
        stage.Text = "Touch the rabbit, and pull at it.";

        // Keeps the last five events, oldest first. The new one goes in before the count is
        // checked, so the sixth pushes out the first.
        void Tell(string what)
        {
            told.Enqueue(what);
            if (told.Count > 5)
                told.Dequeue();
            stage.Text = string.Join(", ", told);
        }
    }

    private static void ShowStrip(KitStage stage)
    {
        // This card is not shown as a number itself; it gives the mask its shape and the spinner
        // the height of one item.
        var (strip, card) = (new Node("strip", stage.Table), Things.Card("0", Colors.Blue));
        stage.Table.Add<SpriteMask>(mask => mask.Sprite = new(card));
        // The ten cards all lie at the same point, and the spinner has to spread them by
        // `ItemHeight`. Masked to one card's shape, only the number in the window is seen.
        for (var i = 0; i < 10; i++)
            strip.Picture(Things.Card($"{i}", Colors.Blue), default).Masking = Masking.Inside;
        var spin = stage.Table.Add<VerticalTopdownSpinAnimator>(spin => (spin.content, spin.ItemHeight) = (strip, card.Size.Y));
        stage.Button("the next one", () =>
        {
            // After the last card there is nothing to move on to, so the strip is set back to the
            // first.
            if (spin.IsLast)
                spin.Set(0);
            else
                spin.Move();
        });
    }

    private static void ShowGroup(KitStage stage)
    {
        var (cat, dog) = (stage.Thing("cat", -0.5f * Apart), stage.Thing("dog", Apart));
        // Swaps the places that the two have now, so a second press, once the first has ended,
        // takes them back.
        stage.Button("change places", () => YarloUtil.SwapPosition(cat, dog));
        stage.Button("shake as one", () => YarloUtil.ShakeItAll([cat, dog]));
        stage.Button("the cat goes", () => YarloUtil.DoHide(cat));
    }
}

/*
 * Adds the pieces about figures that talk, things that are tapped or carried, and the directors
 * that animate them. The talk, speech and tap pieces register their actors with a
 * Trovik_StageSequence, which then plays lines or judges what the child does; the other two call
 * directors on things directly. Characters are addressed by the names they were registered under,
 * and items and slots belong together by pairNum. Callbacks and actors are set before
 * StartInteraction is called.
 */
namespace Tovana.SchoolDebug.Kits;

/// <content>Who plays in a directed stage, and how.</content>
public sealed partial class TT462Scene
{
    private const float Ground = -300;

    /// <summary>Ways to come, to go and to stand out, by their names.</summary>
    private static readonly (string Name, Func<Director> Make)[] s_directors =
    [
        ("fade in", static () => DirectorPresets.Common.FadeIn()),
        ("fade out", static () => DirectorPresets.Common.FadeOut()),
        ("grow", static () => DirectorPresets.Common.AppearItem_A()),
        ("bounce in", static () => DirectorPresets.Common.AppearItem_B),
        ("swell once", static () => DirectorPresets.Common.HighlightIcon_A()),
        ("swell twice", static () => DirectorPresets.Common.HighlightIcon_B),
        ("shake", static () => DirectorPresets.Common.TouchIncorrect),
        ("talk", static () => DirectorPresets.Social.Speaker.TalkCharacter()),
    ];

    /// <summary>
    /// Spread into the list of pieces by the other part of the class.
    /// </summary>
    private static IEnumerable<(string Name, Action<KitStage> Show)> Actors =>
    [
        ("Trovik_Talk", ShowTalk),
        ("Trovik_Speech", ShowSpeech),
        ("Trovik_StageSequence: taps", ShowTaps),
        ("DirectorPresets", ShowDirectors),
        ("AttentionDirector", ShowAttention),
    ];

    private static void ShowTalk(KitStage stage)
    {
        // The names "bimo" and "vezo" given here are the ones the talks and loops below use to say
        // who moves.
        var sequence = stage.Table.Add<Trovik_StageSequence>().Register(
            stage.Table.Figure(Cast.Bimo, new(-150, Ground), 1.2f).Character("bimo"),
            stage.Table.Figure(Cast.Vezo, new(450, Ground), 1.2f).Character("vezo"));
        Trovik_Talk question = new(Tool_SoundKey.question, [new("bimo", "greeting")]), answer = new(Tool_SoundKey.answer, [new("vezo", "jump")]);
        stage.Button("ask and answer", () => sequence.PlayTalksAsync([question, answer], 0.5f).Forget());
        // The with expression makes a changed copy, so "ask and answer" still plays the question
        // with its greeting.
        stage.Button("dance as long as the line is", () => sequence.PlayTalkUntilSoundEnd(question with { animation = [new("bimo", "dance")] }).Forget());
        stage.Button("begin and end a second later", () => sequence.PlayTalkUntilSoundEnd(question with { animation = [new("bimo", "dance")], aniSyncFrontOffset = 1 }).Forget());
        stage.Button("walk, and the other one a second later", () => sequence.PlayLoopTalks(new("bimo", "walk", 1), new("vezo", "walk")));
        stage.Button("rest", () => sequence.PlayLoopTalks(new("bimo", "idle"), new("vezo", "idle")));
    }

    /// <summary>It asks for what it shows as long as the child has that in hand.</summary>
    private static void ShowSpeech(KitStage stage)
    {
        var bubble = stage.Table.Picture(Things.SpeechBubble(), new(Apart, 60)).Node;
        // Both pictures lie in the middle of the bubble, the question mark for the wish and the
        // apple for its fulfilment.
        Node wish = bubble.Picture(Pictures.Get("red question mark"), default, 130, order: 5).Node, found = bubble.Picture(Pictures.Get("red apple"), default, 150, order: 5).Node;
        var speech = bubble.Add<Trovik_Speech>(own => (own.root, own.BackIcon, own.CorrectItems) = (bubble, wish, [found]));
        // Puts the speech into its starting state before it is registered.
        speech.OnReset();
        // The apple and the slot share pairNum 1, and the slot lies exactly where the bubble is,
        // so bringing the apple to the bubble is the right answer. The callback at the end then
        // switches the apple off.
        var sequence = stage.Table.Add<Trovik_StageSequence>()
            .Register(speech, stage.Thing("red apple", -Apart).Get<Renderer>()!.Item(pairNum: 1), stage.Table.Slot(new(Apart, 60), new(420, 260), pairNum: 1))
            .RegisterDirector(DirectorPresets.Social.Speaker.SuckSpeaker(wish, found, stage.Table.Effect(Particles.Stars)))
            .SetOnDragCorrectDirectingEnd((item, _) => item.Node.IsSwitchedOn = false)
            .StartInteraction();
        stage.Text = "Bring the apple to the bubble.";
        stage.Button("look at the bubble", () => sequence.HighlightSpeechIconAsync(DirectorPresets.Social.Speaker.HighlightSpeechIcon).Forget());
        // A right answer has switched the apple off, so after the reset the items are made active
        // again before interaction starts anew.
        stage.Button("as at first", () => sequence.ResetActor(SequenceLayer.All).Active(true, SequenceLayer.Item).StartInteraction());
    }

    /// <summary>The cloud behind the eagle can only be carried: whoever taps there means the eagle.</summary>
    private static void ShowTaps(KitStage stage)
    {
        var cloud = stage.Thing("cloud", Apart, -70, 220).Get<Renderer>()!;
        // One step lower, so the cloud is drawn behind the eagle that stands at the same x.
        cloud.SortingOrder--;
        // The flag is set while the component is being added, before any actor is registered. Only
        // the eagle has pairNum 1; the duck, the owl and the cloud have 0.
        stage.Table.Add<Trovik_StageSequence>(static sequence => sequence.InterctableOnTouching = true)
            .Register(cloud.Item(pairNum: 0), Bird("duck", -Apart, 0), Bird("owl", 0, 0), Bird("eagle", Apart, 1))
            .SetInteractionAttribute(InteractionAttribute.Touch)
            .SetOnTouchCorrect(item => stage.Text = $"Yes, that is the {item.Node.Name}.")
            .SetOnTouchIncorrectAsync(item =>
            {
                stage.Text = $"No, that is the {item.Node.Name}.";
                // The task of the shaking is returned, so the sequence can wait until it has
                // ended.
                return DirectorPresets.Common.TouchIncorrect.DirectAsync(item.Node);
            })
            .StartInteraction();
        stage.Text = "Which one is the eagle?";

        // Each bird answers to touch; the cloud is registered without this, which is what sets it
        // apart.
        Trovik_Item Bird(string name, float x, int pairNum) => stage.Thing(name, x).Get<Renderer>()!.Item(pairNum, answers: InteractionAttribute.Touch);
    }

    private static void ShowDirectors(KitStage stage)
    {
        var thing = stage.Thing("teddy bear", size: 400);
        foreach (var (name, make) in s_directors)
            stage.Button(name, () => make().Direct(thing));
        // Made once and shared by both buttons, unlike those above: Stop has to reach the same
        // director that is repeating.
        var repeat = DirectorPresets.Common.RepeatScale(1);
        stage.Button("swell again and again", () => repeat.Direct(thing));
        stage.Button("no more", repeat.Stop);
    }

    private static void ShowAttention(KitStage stage)
    {
        // One director for all three things, so "none of them" can cancel whichever has the
        // attention. The callback gets the thing and names it in the text.
        var director = DirectorPresets.Social.Speaker.HighlightItem(thing => stage.Text = $"Look, a {thing.Name}!");
        foreach (var (i, name) in new[] { "banana", "carrot", "mushroom" }.Index())
        {
            var thing = stage.Thing(name, (i - 1) * Apart);
            stage.Button(name, () => director.Direct(thing));
        }
        stage.Button("none of them", director.Cancel);
    }
}

/*
 * Builds four of the main stage's phases: the two that lead to a job, the one that shows it, and
 * the last one. Each method makes its phase on a node of its own through Phase, fills the fields
 * that the phase works with, and hands it back to Build. Build puts them into the stage's list,
 * where the place of each must match its number in EPhaseType.
 */
namespace Tovana.Contents.Coding.C1265;

/// <content>Where a job is found.</content>
public sealed partial class C1265Scene
{
    /// <summary>
    /// First becomes the green object with index 0 and Second the orange one with index 1, so
    /// swapping two names swaps their sides as well.
    /// </summary>
    private static readonly (string Question, string Again, string First, string Second)[] s_quizzes =
    [
        (C1265_SoundKey.Question1, C1265_SoundKey.Question1Again, "soccer ball", "hammer and wrench"),
        (C1265_SoundKey.Question2, C1265_SoundKey.Question2Again, "tractor", "microphone"),
        (C1265_SoundKey.Question3, C1265_SoundKey.Question3Again, "dog face", "guitar"),
        (C1265_SoundKey.Question4, C1265_SoundKey.Question4Again, "open book", "running shoe"),
    ];

    private static C1265_Phase2_1 HowToFind(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase2_1>(stage);
        phase.questions = Button(phase.Node, Pictures.Get("red question mark"), Color.White, new(-170, -60), 290);
        phase.surprise = Button(phase.Node, Pictures.Get("wrapped gift"), Colors.Yellow, new(170, -60), 290);
        // Order 70, against 60 for the two buttons, keeps the popup in front of them.
        phase.helpPopup = PlavoFaceRecognition_HelpPopup.Add(phase.Node, Robin, new(0, -110), ButtonOrder + 10, MirrorLook.Guide);
        phase.helpPopup.advice = C1265_SoundKey.HelpLater;
        return phase;
    }

    private static C1265_Phase2_2 Questions(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase2_2>(stage);
        phase.mirror = MirrorInRoom(phase.Node);
        phase.help = MirrorHelp.Add(phase.mirror);
        // Hangs on the mirror's node, so it moves and shrinks with the mirror.
        phase.noseHeartImage = phase.mirror.Node.Picture(Pictures.Get("red heart"), default, 64, order: ButtonOrder + 10).Node;
        // The objects of all quizzes are made here at once, two for each, as children of the same
        // mirror.
        phase.quizzes = [.. s_quizzes.Select(quiz => new C1265_Phase2_2_Quiz(quiz.Question, quiz.Again,
            [QuizObject.Add(phase.mirror.Node, Pictures.Get(quiz.First), Colors.Green, 0, ButtonOrder), QuizObject.Add(phase.mirror.Node, Pictures.Get(quiz.Second), Colors.Orange, 1, ButtonOrder)]))];
        phase.particle = phase.Node.Effect(Particles.Stars, order: ButtonOrder + 5);
        return phase;
    }

    private static C1265_Phase2_3 FoundJob(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase2_3>(stage);
        // One card for each job, in the order of Jobs.All, so a card and its job have the same
        // index. All cards lie at the same place and cover each other.
        phase.cards = [.. Jobs.All.Select(job =>
        {
            var card = phase.Node.Picture(Things.Card("", job.Color.Lighter(0.3f), 470, 560), new(0, -90), 560, ButtonOrder).Node;
            card.Area(new(470, 560));
            var robin = card.Figure(Robin, new(0, -200), order: ButtonOrder + 1, height: 330);
            robin.Wear(job.Hat);
            robin.Hold(job.Thing, 110);
            robin.State.Set(0, "greeting", loop: true);
            return card;
        })];
        return phase;
    }

    private static C1265_Phase4 End(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase4>(stage);
        phase.smileButtons = [Button(phase.Node, Pictures.Get("grinning face"), Colors.Pink, new(-160, -60), 250), Button(phase.Node, Pictures.Get("relieved face"), Colors.Blue, new(160, -60), 250)];
        phase.retryButton = Sign(Symbol.Again, Colors.Orange, -150);
        phase.checkButton = Sign(Symbol.Check, Colors.Green, 150);
        phase.smileButtonClickParticle = phase.Node.Effect(Particles.Hearts, order: ButtonOrder + 5);
        return phase;

        // Signs share their height with the smile buttons and overlap them: a sign at -150 reaches
        // from -250 to -50, a smile button at -160 from -285 to -35. The two pairs can't be used
        // side by side.
        Node Sign(Symbol symbol, Color color, float x)
        {
            var button = phase.Node.Picture(Things.Button(symbol, color, 200), new(x, -60), order: ButtonOrder).Node;
            button.Area(new(200));
            return button;
        }
    }
}

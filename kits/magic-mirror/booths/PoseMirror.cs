using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Booths;

/// <summary>A friend shows a pose, and the child takes it, too, before a camera: its joints are drawn over its picture.</summary>
public sealed class PoseMirror : Booth
{
    private const float FramesAt = 150, FriendHeight = 470, Ground = 50, CardsAt = -395, CardWidth = 216, CardHeight = 236, DarkSeconds = 1, ShadeSeconds = 1;
    private const int ShadeOrder = 20;

    /// <summary>In the lower corner of the mirror.</summary>
    private static readonly Vector2 s_otherCamera = new((View.X / 2) - 70, 70 - (View.Y / 2));

    private PoseQuestion[] _questions = [];
    private Node _cards = null!;
    private ChildWatcher _child = null!;
    private SkeletonData _onCards = null!;
    private ParticleSystem _stars = null!;
    private SpriteRenderer _modelsShade = null!, _childsShade = null!;

    /// <param name="model">Who shows the poses.</param>
    /// <param name="onCards">Who is seen on the cards that the child gets for them.</param>
    /// <param name="view">What is behind both; 530 wide and 540 high.</param>
    /// <param name="questions">All poses of the game.</param>
    public static PoseMirror Add(Node stage, SkeletonData model, SkeletonData onCards, Picture view, IReadOnlyList<PoseQuestion> questions)
    {
        var node = new Node("pose mirror", stage);
        var mirror = node.Add<PoseMirror>();
        mirror.Build(model, FramesAt, view, static (place, who) => place.Figure(who, new(0, Ground - (View.Y / 2)), order: 1, height: FriendHeight));
        (mirror._questions, mirror._onCards) = ([.. questions], onCards);
        mirror._cards = new Node("cards", node) { LocalPosition = new(0, CardsAt, 0) };
        mirror._stars = node.Effect(Particles.Stars, order: Order + 20);
        (mirror._modelsShade, mirror._childsShade) = (Shade(mirror.Model.Node.Parent!), Shade(mirror.Mirror.Node));
        OtherCameraButton.Add(node, mirror.Mirror, mirror.Mirror.Node.LocalPosition.AsVector2() + s_otherCamera, Order + 10);
        mirror._child = ChildWatcher.Add(node, mirror.Mirror);
        return mirror;

        static SpriteRenderer Shade(Node frame)
        {
            var shade = frame.Picture(s_shade, default, order: ShadeOrder);
            (shade.Color, shade.Masking) = (Color.White.WithAlpha(0), Masking.Inside);
            return shade;
        }
    }

    /// <summary>Whoever begins sees where to stand, too, and can open that again until it stands there.</summary>
    public void AddHelp() => _child.Popup = PlavoFaceRecognition_HelpPopup.Add(Node, _onCards, new(-Apart / 2, FramesAt - 5), Order + 30, ChildWatcher.Ring);

    /// <summary>Whoever needs long for a pose may say itself that it stands right.</summary>
    public void AddCheck() => _child.AddCheck(new(0, CardsAt), Order + 10);

    /// <summary>Looks for the child. False where nobody can see how it stands: then there is nothing to play here.</summary>
    public async Task<bool> Open(CameraPermissionChecker permission) => BodyFollower.CanLook && await Look(permission);

    /// <summary>Both lie in the dark until <see cref="Present"/> tells who they are.</summary>
    public void Darken() => _modelsShade.Color = _childsShade.Color = Color.White;

    /// <summary>Tells who shows the poses, and then that the child sees itself. What isn't spoken of lies in the dark.</summary>
    /// <param name="model">Tells who shows them.</param>
    /// <param name="self">Tells the child that it sees itself.</param>
    public async Task Present(string model, string self, CancellationToken token)
    {
        await Wait.Seconds(DarkSeconds, token);
        await _modelsShade.FadeTo(0, ShadeSeconds).Finished(token);
        await SoundLoader.Say(model, token);
        _modelsShade.FadeTo(1, ShadeSeconds);
        await _childsShade.FadeTo(0, ShadeSeconds).Finished(token);
        await SoundLoader.Say(self, token);
        await _modelsShade.FadeTo(0, ShadeSeconds).Finished(token);
    }

    /// <summary>Shows where to stand, until the child closes that.</summary>
    /// <param name="look">Asks the child to bring its head into the ring.</param>
    public async Task ShowHelp(string look, CancellationToken token)
    {
        var popup = _child.Popup!;
        popup.advice = look;
        _modelsShade.FadeTo(1, ShadeSeconds);
        popup.Open();
        // Whoever has heard it sees how to go on.
        await SoundLoader.Quiet(token);
        if (popup.IsOpened.CurrentValue)
            Node.FindAbove<StageBase>()!.ShowStep();
        await Wait.While(() => popup.IsOpened.CurrentValue, token);
    }

    /// <summary>Waits until the child stands where its arms are seen.</summary>
    /// <param name="look">Asks the child to bring its head into the ring.</param>
    /// <param name="help">What a child hears who needs long for a pose, one line after the other.</param>
    public async Task Begin(string look, IReadOnlyList<string> help, CancellationToken token)
    {
        // Nobody shows a pose yet: whoever isn't in the ring is asked into it again.
        _child.Help = [look];
        await SoundLoader.Say(look, token);
        await _child.UntilInRing(token);
        _child.Popup?.End();
        _child.Help = help;
        _modelsShade.FadeTo(0, ShadeSeconds);
    }

    /// <summary>Shows a pose until the child has taken it. Ends with the card of the pose, which comes to lie below the mirror while the child is praised.</summary>
    /// <param name="stage">In whose record it counts.</param>
    public async Task<Node> Imitate(StageBase stage, PoseQuestion question, CancellationToken token)
    {
        Model.State.Set(0, question.Pose.Name, loop: true);
        // Whoever sees how to stand needn't hear it out.
        SoundLoader.PlayFromKey(question.Task);
        // Not yet: it shakes its head, and shows the pose once more.
        _child.WhenHelped = () =>
        {
            SoundLoader.PlaySfxFromKey(Booth_SoundKey.wrong, static () => SoundLoader.PlaySfxFromKey(Booth_SoundKey.wrong));
            Model.State.Set(0, "wrong");
            Model.State.Add(0, question.Pose.Name, loop: true);
        };
        await _child.Until(question.Pose, token);
        _child.WhenHelped = null;
        SoundLoader.StopSaying(question.Task);
        stage.Hit();
        var card = MakeCard(question);
        card.PopUp();
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.card);
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.right);
        _stars.PlayOnce(_cards.Position);
        // A short joy, and the pose again: there may be a photo of it.
        Model.State.Set(0, "correct");
        Model.State.Add(0, "correct");
        Model.State.Add(0, question.Pose.Name, loop: true);
        SoundLoader.PlayFromKey(question.Right);
        return card;
    }

    /// <summary>The child is no longer looked for.</summary>
    public void End()
    {
        _child.Popup?.End();
        _modelsShade.FadeTo(0, ShadeSeconds);
        _childsShade.FadeTo(0, ShadeSeconds);
        Mirror.Stop();
    }

    /// <summary>Gives the cards of all poses at once, in place of those that are there.</summary>
    public IReadOnlyList<Node> GiveCards()
    {
        foreach (var card in _cards.Children.ToArray())
            card.Destroy();
        return [.. _questions.Select(MakeCard)];
    }

    private static readonly Picture s_shade = Picture.Draw("shade of a booth", View.X, View.Y, static p => p.Fill(Craft.Box(0, 0, View.X, View.Y), Colors.Ink.WithAlpha(0.5f)));

    private Node MakeCard(PoseQuestion question)
    {
        var card = _cards.Picture(question.Pose.ToCard(_onCards, CardWidth, CardHeight), default, order: Order + 10).Node;
        card.Name = question.Pose.Name;
        return card;
    }
}

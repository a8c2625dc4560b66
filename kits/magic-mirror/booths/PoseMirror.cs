using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Booths;

/// <summary>
/// A friend shows a pose, and the child takes it, too: before a camera, where its joints are drawn over its picture. Without one the child finds the
/// card of the pose, and another friend stands there as the touched card shows.
/// </summary>
public sealed class PoseMirror : Booth
{
    private const float FramesAt = 150, FriendHeight = 470, Ground = 50, CardsAt = -395, CardWidth = 216, CardHeight = 236, CardsApart = 270, DarkSeconds = 1, LeaveSeconds = 0.5f, ShadeSeconds = 1;
    private const int Choices = 3, ShadeOrder = 20;

    /// <summary>In the lower corner of the mirror.</summary>
    private static readonly Vector2 s_otherCamera = new((View.X / 2) - 70, 70 - (View.Y / 2));

    private PoseQuestion[] _questions = [];
    private AnswerRow _cards = null!;
    private ChildWatcher _child = null!;
    private SkeletonData _other = null!;
    private ParticleSystem _stars = null!;
    private SpriteRenderer _modelsShade = null!, _childsShade = null!;

    /// <summary>Whether the child itself takes the poses; known after <see cref="Begin"/>.</summary>
    public bool SeesChild => Mirror.IsPlaying && BodyFollower.CanLook;

    /// <param name="model">Who shows the poses.</param>
    /// <param name="other">Who takes them where there is no camera.</param>
    /// <param name="view">What is behind both; 530 wide and 540 high.</param>
    /// <param name="questions">All poses of the game.</param>
    public static PoseMirror Add(Node stage, SkeletonData model, SkeletonData other, Picture view, IReadOnlyList<PoseQuestion> questions)
    {
        var node = new Node("pose mirror", stage);
        var mirror = node.Add<PoseMirror>();
        mirror.Build(model, other, FramesAt, view, static (place, who) => place.Figure(who, new(0, Ground - (View.Y / 2)), order: 1, height: FriendHeight));
        (mirror._questions, mirror._other) = ([.. questions], other);
        mirror._cards = new Node("cards", node) { LocalPosition = new(0, CardsAt, 0) }.Add<AnswerRow>();
        mirror._stars = node.Effect(Particles.Stars, order: Order + 20);
        (mirror._modelsShade, mirror._childsShade) = (Shade(mirror.Model), Shade(mirror.Other));
        OtherCameraButton.Add(node, mirror.Mirror, mirror.Mirror.Node.LocalPosition.AsVector2() + s_otherCamera, Order + 10);
        mirror._child = ChildWatcher.Add(node, mirror.Mirror, new(0, CardsAt), Order + 10);
        return mirror;

        static SpriteRenderer Shade(SkeletonRenderer friend)
        {
            var shade = friend.Node.Parent!.Parent!.Picture(s_shade, default, order: ShadeOrder);
            (shade.Color, shade.Masking) = (Color.White.WithAlpha(0), Masking.Inside);
            return shade;
        }
    }

    /// <summary>Both lie in the dark until <see cref="Present"/> tells who they are.</summary>
    public void Darken() => _modelsShade.Color = _childsShade.Color = Color.White;

    /// <summary>Tells who shows the poses, and then who takes them. Whoever isn't spoken of lies in the dark.</summary>
    /// <param name="model">Tells who shows them.</param>
    /// <param name="self">Tells a child before a camera that it sees itself.</param>
    /// <param name="other">Tells who is there in its place without one.</param>
    public async Task Present(CameraPermissionChecker permission, string model, string self, string other, CancellationToken token)
    {
        await Look(permission);
        await Wait.Seconds(DarkSeconds, token);
        await _modelsShade.FadeTo(0, ShadeSeconds).Finished(token);
        await SoundLoader.Say(model, token);
        _modelsShade.FadeTo(1, ShadeSeconds);
        await _childsShade.FadeTo(0, ShadeSeconds).Finished(token);
        await SoundLoader.Say(SeesChild ? self : other, token);
        await _modelsShade.FadeTo(0, ShadeSeconds).Finished(token);
    }

    /// <summary>Whoever begins sees where to stand before a camera, too, and can open that again until it stands there.</summary>
    public void AddHelp() => _child.Popup = PlavoFaceRecognition_HelpPopup.Add(Node, _other, new(-Apart / 2, FramesAt - 5), Order + 30, ChildWatcher.Ring);

    /// <summary>Looks for the child, and waits until it stands where its arms are seen. Without a camera somebody else is there at once.</summary>
    /// <param name="look">Asks the child to bring its head into the ring.</param>
    /// <param name="help">What a child hears who needs long for a pose, one line after the other.</param>
    public async Task Begin(CameraPermissionChecker permission, string look, IReadOnlyList<string> help, CancellationToken token)
    {
        await Look(permission);
        // Nobody shows a pose yet: whoever isn't in the ring is asked into it again.
        _child.Help = [look];
        if (SeesChild && _child.Popup is { } popup)
        {
            popup.advice = look;
            _modelsShade.FadeTo(1, ShadeSeconds);
            popup.Open();
        }
        else if (SeesChild)
            await SoundLoader.Say(look, token);
        if (SeesChild)
            await _child.UntilInRing(token);
        _child.Popup?.End();
        _child.Help = help;
        _modelsShade.FadeTo(0, ShadeSeconds);
    }

    /// <summary>
    /// Shows a pose until the child has taken it, or has found its card. Ends with that card, which comes to lie below the mirror while the child is praised.
    /// </summary>
    /// <param name="stage">Whose turn opens for it.</param>
    public async Task<Node> Imitate(StageBase stage, PoseQuestion question, CancellationToken token)
    {
        Model.State.Set(0, question.Pose.Name, loop: true);
        var card = await (SeesChild ? Take(stage, question, token) : Find(stage, question, token));
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.right);
        _stars.PlayOnce(_cards.Node.Position);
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
        foreach (var card in _cards.Node.Children.ToArray())
            card.Destroy();
        return [.. _questions.Select(MakeCard)];
    }

    private async Task<Node> Take(StageBase stage, PoseQuestion question, CancellationToken token)
    {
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
        return card;
    }

    private async Task<Node> Find(StageBase stage, PoseQuestion question, CancellationToken token)
    {
        // A new question: help comes after as many mistakes as with the last one.
        Node.FindAbove<ShareData>()?.MindSet?.Reset();
        Other.State.Set(0, "idle", loop: true);
        var cards = Game.Random.Shuffle(_questions.Where(other => other != question)).Take(Choices - 1).Append(question).ToDictionary(MakeCard);
        _cards.Set(cards.Keys, CardsApart, card => cards[card] == question);
        SoundLoader.PlayFromKey(question.Search);
        await _cards.Rise();
        var right = await stage.Find(_cards.Answers, _cards.IsRight, card => cards[card].WhyNot, card =>
        {
            SoundLoader.PlaySfxFromKey(Booth_SoundKey.wrong);
            Show(card);
        }, question.Search);
        Show(right);
        _cards.Take(right);
        right.Get<ClickableObject>()!.Destroy();
        foreach (var wrong in cards.Keys.Where(card => card != right))
            DelayCallUtils.DelayCall(LeaveSeconds, wrong.Destroy).AddTo(wrong);
        return right;

        // The friend stands as the card shows, right or wrong, so that both can be compared.
        void Show(Node card) => Other.State.Set(0, cards[card].Pose.Name, loop: true);
    }

    private static readonly Picture s_shade = Picture.Draw("shade of a booth", View.X, View.Y, static p => p.Fill(Craft.Box(0, 0, View.X, View.Y), Colors.Ink.WithAlpha(0.5f)));

    private Node MakeCard(PoseQuestion question)
    {
        var card = _cards.Node.Picture(question.Pose.ToCard(_other, CardWidth, CardHeight), default, order: Order + 10).Node;
        card.Name = question.Pose.Name;
        card.Area(new(CardWidth, CardHeight));
        return card;
    }
}

namespace Tovana.Contents.Logic.Railways;

/// <summary>
/// A train stops before a gap in its track, and the child finds the rail that joins both ends. A wrong one is laid there, too, so that one sees
/// where it leads; then it goes back.
/// </summary>
public abstract class RailStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const int BlindOrder = 7, PieceOrder = 50;
    private const float StopBefore = 46, LayingSeconds = 0.6f, FlightSeconds = 0.5f, TurnSeconds = 0.2f, PaleSeconds = 0.8f, ShowSeconds = 0.5f;

    private static readonly Color s_pale = Color.White.WithAlpha(0.3f);

    private readonly Dictionary<Node, RailKind> _kinds = [];
    private SpriteRenderer _blind = null!;
    private ParticleSystem _sparkle = null!;

    public RailWay railway = null!;
    public RailTrain train = null!;

    /// <summary>What is said when the train has stopped, as the question, and when it can go on.</summary>
    public string hi = "", question = "", smile = "";

    /// <summary>By how many degrees the rails lie turned, and how small; on their way they turn upright and grow.</summary>
    public float tilt, size = 1;

    protected abstract RailSounds Sounds { get; }

    protected override string Taken => Sounds.Taken;

    /// <summary>The rails come together.</summary>
    protected override float ChoicesApart => 0;

    /// <summary>How long the train takes to the gap.</summary>
    protected virtual float ArrivalSeconds => 2.4f;

    /// <summary>So long one sees only the gap before the rails come.</summary>
    protected virtual float GapSeconds => 0;

    Node? IShowsOnCard.OnCard => train.Node;

    /// <summary>Puts out the missing rail and those that don't fit, each on another spot in every play.</summary>
    /// <param name="stands">Whether a spot is where a rail stands, not its middle.</param>
    public void Offer(Color girder, Vector2[] spots, bool stands, params IReadOnlyList<RailKind> wrong)
    {
        if (wrong.Any(kind => kind.Climb() == railway.Missing.Climb()))
            throw new ArgumentException($"Only {railway.Missing} may join both ends.", nameof(wrong));
        foreach (var (kind, spot) in new[] { railway.Missing }.Concat(wrong).Zip(Game.Random.Shuffle(spots)))
        {
            var picture = kind.Draw(girder);
            var node = Node.Picture(picture, spot + new Vector2(0, stands ? picture.Size.Y * size / 2 : 0), order: PieceOrder).Node;
            (node.LocalAngles, node.LocalScale) = (new(0, 0, tilt), new(size));
            node.Area(new(picture.Size.X - 20, MathF.Max(picture.Size.Y, 130)));
            // One that doesn't fit goes home when everybody has seen why.
            node.Add<LoosePiece>(static piece => piece.StaysWhenWrong = true);
            _kinds.Add(node, kind);
        }
        choices = [.. _kinds.Keys];
        answers = [choices[0]];
        places = [railway.Gap.Add<DropPlace>()];
    }

    protected override void OnCreate()
    {
        putsBack = true;
        base.OnCreate();
        _blind = railway.Gap.Picture(s_blind, Vector2.Zero, order: BlindOrder);
        // Where the next stop lies beside this one, nobody sees two trains as the view travels there.
        _blind.Node.IsSwitchedOn = train.Node.IsSwitchedOn = false;
        _sparkle = Node.Effect(Particles.Stars);
    }

    protected override async Task Appear()
    {
        await Task.WhenAll(Arrive(), Say(hi));
        BeginTask(question);
        await LayOut();
    }

    /// <summary>The train comes up to the gap.</summary>
    protected virtual Task RollIn()
    {
        train.Node.IsSwitchedOn = true;
        return train.Go(railway.GapAt - StopBefore, ArrivalSeconds, Ease.OutQuad).Heard(Sounds.Train);
    }

    /// <summary>The rails come, while the task is said.</summary>
    protected virtual Task LayOut()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Rail);
        return ShowChoices("");
    }

    protected override async Task Wrong(Node choice)
    {
        var kind = _kinds[choice];
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        // Nobody has to wait until that is said to its end.
        Regret(kind.Climb() > railway.Missing.Climb() ? Sounds.TooHigh : Sounds.TooLow).Forget();
        await Try(choice, kind);
        // Another one can be taken meanwhile.
        GoBack(choice).Forget();
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Chosen);
        Launch();
        choice.ScaleTo(1, FlightSeconds);
        await Pause(FlightSeconds);
        await TurnUpright(choice);
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        _blind.Node.IsSwitchedOn = false;
        _sparkle.PlayOnce(railway.Gap.Position);
        HideOthers(choice);
        await Rejoice();
        await Leave();
    }

    /// <summary>Whoever is there is sorry about a rail that doesn't join, and says why.</summary>
    protected virtual Task Regret(string reason) => Say(reason);

    /// <summary>The track is whole again.</summary>
    protected virtual Task Rejoice() => Say(smile);

    /// <summary>The train goes on, over the new rail and out of sight.</summary>
    protected virtual async Task Leave()
    {
        await train.Go(railway.Track.Length + train.Length, 3.4f, Ease.InQuad).Heard(Sounds.Train);
        train.Node.IsSwitchedOn = false;
    }

    /// <summary>A rail that lies slanted is heard when it turns, and any other one when it flies.</summary>
    private void Launch()
    {
        if (tilt == 0)
            SoundLoader.PlaySfxFromKey(Sounds.Fly);
    }

    /// <summary>A rail that lay slanted turns when it is at the gap.</summary>
    private async Task TurnUpright(Node rail)
    {
        if (tilt == 0)
            return;
        SoundLoader.PlaySfxFromKey(Sounds.Fly);
        await rail.TurnLocalTo(0, TurnSeconds).Finished(Visit);
    }

    private async Task Arrive()
    {
        await RollIn();
        SoundLoader.PlaySfxFromKey(Sounds.Blink);
        _blind.Node.PopUp(ShowSeconds, from: 0.7f);
        Tween.Value(() => _blind.Color, color => _blind.Color = color, s_pale, PaleSeconds).On(_blind).Ease(Ease.Linear).BackAndForth();
        await Pause(GapSeconds);
    }

    /// <summary>Lays a rail into the gap that doesn't reach the other side.</summary>
    private async Task Try(Node choice, RailKind kind)
    {
        Launch();
        choice.ScaleTo(1, LayingSeconds);
        await choice.MoveTo(railway.SpotOf(kind), LayingSeconds).Finished(Visit);
        await TurnUpright(choice);
    }

    /// <summary>It shakes where it doesn't join, and goes home.</summary>
    private async Task GoBack(Node choice)
    {
        var piece = choice.Get<LoosePiece>()!;
        // Nobody takes it out of the gap meanwhile.
        piece.Enabled = false;
        await choice.ShakePlace(new(0, 16)).Finished(Visit);
        piece.Enabled = true;
        SoundLoader.PlaySfxFromKey(Sounds.Back);
        choice.TurnLocalTo(tilt, LayingSeconds);
        choice.ScaleTo(size, LayingSeconds);
        await piece.GoHome();
    }

    /// <summary>A light where the rail is missing, high enough for every kind.</summary>
    private static readonly Picture s_blind = Picture.Draw("light in a gap", Rails.Length - 40, Rails.Rise + 90, static p =>
    {
        var box = Craft.Box(0, 0, Rails.Length - 60, Rails.Rise + 70, 36);
        p.Fill(box, Color.Rgb(0xFFE873).WithAlpha(0.85f));
        p.Stroke(box, Color.White, 10);
    });
}

namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>Three jewels lie on scales. The child lays them into the treasure chest, the lightest first.</summary>
public sealed class MM647_Stage3 : AskingStage
{
    private const int Kilogram = 1000, LeastGrams = 100, MissesToShow = 3;

    public DigitalScale[] quizScales = [];
    public LoosePiece[] measurementObjects = [];
    public MM647_TreasureBox treasureBox = null!;
    public ParticleSystem correctParticle = null!;

    private readonly Dictionary<LoosePiece, int> _weights = [];
    private readonly List<Node> _tags = [];

    /// <summary>The key of what is said of a wrong order: the heaviest first, grams after kilograms, or any other.</summary>
    private string WhyNot
    {
        get
        {
            var weights = Array.ConvertAll(treasureBox.cushions, cushion => _weights[cushion.Pieces[0]]);
            var pairs = weights.Zip(weights.Skip(1)).ToArray();
            return Array.TrueForAll(pairs, static pair => pair.First > pair.Second) ? MM647_SoundKey.HeaviestFirst
                : Array.Exists(pairs, static pair => pair.First >= Kilogram && pair.Second < Kilogram) ? MM647_SoundKey.WrongOrder
                : MM647_SoundKey.WrongNumbers;
        }
    }

    /// <summary>What lies in the chest counts only when all do.</summary>
    protected override bool IsBegun => Array.Exists(treasureBox.cushions, static cushion => !cushion.IsFree);

    protected override async Task Run()
    {
        Weigh();
        var ordered = _weights.OrderBy(static pair => pair.Value).Select(static pair => pair.Key).ToArray();
        foreach (var (cushion, jewel) in treasureBox.cushions.Zip(ordered))
        {
            cushion.Wants = piece => piece == jewel;
            cushion.Changed += Judge;
        }
        foreach (var (i, jewel) in ordered.Index())
            jewel.Settled += () => MM647_TreasureBox.Press(jewel, i + 1);
        foreach (var jewel in measurementObjects)
        {
            jewel.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_drag_start2);
            jewel.Dropped += static _ => SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_drag_drop2);
        }
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_object);
        PopUp(treasureBox.Node);
        await Task.WhenAll(Say(MM647_SoundKey.kr_mm647_na_09), Open());
        TellAndAsk(MM647_SoundKey.TouchScales, task, treasureBox.light, treasureBox.heavy);
    }

    protected override void OnCreate() => treasureBox.Node.IsSwitchedOn = false;

    protected override Task OnNoReactionGuideStart(CancellationToken token) => Task.WhenAll(RepeatTask(token), ShowGesture(token));

    /// <summary>The hand brings the leftmost jewel to the first free cushion: so one does it, whichever is right.</summary>
    private async Task ShowGesture(CancellationToken token)
    {
        if (measurementObjects.Where(static jewel => jewel.Place is null).MinBy(static jewel => jewel.Node.Position.X) is { } jewel
            && Array.Find(treasureBox.cushions, static cushion => cushion.IsFree) is { } cushion
            && HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(jewel.Node, cushion.Node)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    private async Task Open()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_treasurebox);
        await treasureBox.Open(Visit);
    }

    /// <summary>No two are equal, and at least one weighs kilograms.</summary>
    private void Weigh()
    {
        var kilograms = Enumerable.Range(1, 9).Select(static number => number * Kilogram).ExShuffle().ToArray();
        var grams = Enumerable.Range(LeastGrams, Kilogram - LeastGrams).ExShuffle().ToArray();
        var heavy = System.Math.Max(1, measurementObjects.Count(static _ => RandomUtil.RandomBool()));
        foreach (var (i, jewel) in measurementObjects.ExShuffle().Index())
            _weights[jewel] = i < heavy ? kilograms[i] : grams[i];
        foreach (var (scale, jewel) in quizScales.Zip(measurementObjects))
        {
            var tag = Tag(jewel.Node, _weights[jewel]);
            _tags.Add(tag);
            Lie(true);
            jewel.OnBeginDragEvent += (_, _) => Lie(false);
            jewel.CameHome += () => Lie(true);
            WhenTapped(scale.Node, () => SoundLoader.PlayFromKey(KeyOf(_weights[jewel])));

            // An empty scale shows nothing; the jewel takes its weight along.
            void Lie(bool isOnScale)
            {
                scale.Show(isOnScale ? _weights[jewel] : 0);
                // Switched off, it would miss how the jewel comes to the front.
                tag.LocalScale = new(isOnScale ? 0 : 1);
            }
        }
        // Who can't read a scale touches it.
        SoundLoader.Learn(_weights.Values.Select(static grams => (KeyOf(grams), $"This one weighs {InWords(grams)}."))).Forget();
    }

    private static Node Tag(Node jewel, int grams)
    {
        var tag = jewel.Picture(Things.Card("", Color.White, 120, 50), new(0, 158), order: 27).Node;
        tag.Words(Measures.Weight(grams), new(0, 2), 36, Colors.Ink, order: 28);
        return tag;
    }

    private static string KeyOf(int grams) => $"weighs {grams}";

    private static string InWords(int grams) => grams switch
    {
        < Kilogram => $"{NumberWords.Of(grams)} grams",
        Kilogram => "one kilogram",
        _ => $"{NumberWords.Of(grams / Kilogram)} kilograms",
    };

    /// <summary>All three are judged together: until then the child may change its mind.</summary>
    private void Judge()
    {
        if (Interact is not { CanInteract: true } || Array.Exists(treasureBox.cushions, static cushion => cushion.IsFree))
            return;
        CloseTurn();
        if (Array.TrueForAll(treasureBox.cushions, static cushion => cushion.Wants(cushion.Pieces[0])))
            Finish().Forget();
        else
            TryAgain().Forget();
    }

    private async Task TryAgain()
    {
        await Pause(0.7f);
        treasureBox.Node.SayNo();
        // The hand shows it with every encouragement.
        var needsHelp = Miss() || Misses == MissesToShow;
        var reason = WhyNot;
        Array.ForEach(measurementObjects, static jewel => jewel.GoHome().Forget());
        await Reply(() => Say(reason));
        if (needsHelp)
            await ShowOrder();
    }

    /// <summary>The hand brings each jewel to its cushion, until the child takes one itself.</summary>
    private async Task ShowOrder()
    {
        foreach (var move in treasureBox.cushions.SelectMany(static cushion => ((IKnowsNextMoves)cushion).NextMoves()))
            if (!IsBegun && !Game.Input.IsDown() && HandGuideUtils.Show(shareData?.HandGuide, move) is { } hand)
                await hand.SequenceToUniTask(Visit);
    }

    private async Task Finish()
    {
        Hit();
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_stageclear);
        correctParticle.PlayOnce(treasureBox.Node.Position + new Vector3(0, 80, 0));
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_treasurebox);
        // The lid doesn't reach so high.
        _tags.ForEach(static tag => tag.ExFadeActive(false, 0.2f));
        await Task.WhenAll(treasureBox.Close(Visit), Say(MM647_SoundKey.kr_mm647_na_11));
        await Pause(0.5f);
        CompleteStage();
    }
}

namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>A friend wants three things of one shape. The child carries them to the table, or taps them.</summary>
public sealed class MS405_DragStage : AskingStage
{
    private const float PileApart = 128, PileHeight = 116, JuggleSeconds = 4, JuggleRounds = 3, AboveFeet = 575;

    public MS405_Hero hero = null!;
    public List<(LoosePiece Piece, ToyKind Kind)> things = [];
    public DropPlace table = null!;
    public ParticleSystem clear = null!;

    /// <summary>The key of what is said while the first friend comes.</summary>
    public string opening = "";

    private int _found;

    protected override bool BeginsWithExample => true;

    protected override async Task Run()
    {
        var coming = hero.Appear(Visit);
        await Say(opening);
        await coming;
        task = hero.wish.Look;
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        table.Takes = piece => KindOf(piece) == hero.wish.Kind;
        table.BelongsTo(hero.figure.Node, hero.bubble);
        foreach (var (piece, kind) in things)
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn509_02_objectdrop);
            piece.Slipped += _ => Regret();
            AnswerWith(piece, table, isRight =>
            {
                if (isRight)
                    Take(piece).Forget();
                else
                    Refuse(kind);
            });
        }
    }

    private ToyKind KindOf(LoosePiece piece) => things.Find(thing => thing.Piece == piece).Kind;

    private void Regret()
    {
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.c0263_11_blockfail);
        hero.figure.State.PlayOnce("wrong");
    }

    private void Refuse(ToyKind kind)
    {
        Regret();
        MissAndReply(hero.wish.Reasons[kind]).Forget();
    }

    /// <summary>Balls are juggled, all else is piled up.</summary>
    private void Play()
    {
        var (left, right, top) = (table.Pieces[0].Node, table.Pieces[1].Node, table.Pieces[2].Node);
        if (hero.wish.Kind == ToyKind.Ball)
        {
            foreach (var (i, ball) in new[] { left, right, top }.Index())
                Juggle(ball, i / 3f);
            return;
        }
        var middle = table.Node.Position + new Vector3(0, table.Spot!(0).Y, 0);
        left.MoveTo(middle - new Vector3(PileApart / 2, 0, 0), 0.4f);
        right.MoveTo(middle + new Vector3(PileApart / 2, 0, 0), 0.4f);
        top.JumpTo(middle + new Vector3(0, PileHeight, 0), 80, 0.8f);
    }

    /// <summary>The ball flies to the friend, and round and round above its head.</summary>
    private void Juggle(Node ball, float ahead)
    {
        var (from, middle) = (ball.Position, hero.figure.Node.Position + new Vector3(0, AboveFeet, 0));
        Tween.Between(0, 1, JuggleSeconds, time =>
        {
            var (up, aside) = MathF.SinCos(((time * JuggleRounds) + ahead) * MathF.Tau);
            ball.Position = Vector3.Lerp(from, middle + new Vector3(aside * 170, up * 90, 0), MathF.Min(1, time * 6));
        }).On(ball).Ease(Ease.Linear);
    }

    private async Task Take(LoosePiece piece)
    {
        CloseTurn();
        Hit();
        _found++;
        clear.PlayOnce(piece.Node.Position);
        if (!table.IsFree)
        {
            SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn607_07_marimba_02);
            hero.Enjoy();
            Play();
            await Say(hero.wish.Smile);
            Node.Effect(Particles.Confetti, order: 70).PlayOnce();
            await Pause(2);
            CompleteStage();
            return;
        }
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn607_07_marimba);
        hero.figure.State.PlayOnce("correct");
        var remark = _found == 1 ? hero.wish.First : "";
        await GoOn(() => Say(remark));
    }
}

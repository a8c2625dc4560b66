/*
 * Lets a touch on a performer start a solo, then has the whole band play two tunes at once. Run
 * waits in things.Explore while solos go on unawaited beside it, so several can overlap. They
 * share _soloists, which holds whoever is playing, and _solos, whose token stops them. A cancelled
 * solo doesn't call End itself, so whoever cancels must see to the beam and the animation.
 */
namespace Tovana.Contents.Exp.E0862;

/// <summary>The hall is bright, and the band tries out its instruments. Then all play together.</summary>
public sealed class E0862_MusicStage : StageBase
{
    private const float NoteSeconds = 0.24f, BeamSeconds = 0.25f, Faint = 0.35f, LastSeconds = 0.8f;

    public IReadOnlyList<Performer> band = [];
    public TellingThings things = null!;
    public SkeletonRenderer vezez = null!;
    public WaitingPeople people = null!;
    public ParticleSystem clearEffect = null!;

    private readonly HashSet<Performer> _soloists = [];

    /// <summary>Ends all solos.</summary>
    private CancellationTokenSource _solos = null!;

    protected override async Task Run()
    {
        foreach (var performer in band)
        {
            performer.Beam.Color = Color.White.WithAlpha(Faint);
            performer.Who.Node.Appear();
        }
        SoundLoader.PlayFromKey(E0862_SoundKey.Band);
        _solos = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        // The callback hands back a finished task, so it doesn't hold Explore up for the length of
        // a tune.
        await things.Explore(touched =>
        {
            PlaySolo(band.First(performer => performer.Who.Node == touched)).Forget();
            return Task.CompletedTask;
        }, E0862_SoundKey.Band, Visit);
        CloseTurn();
        _solos.Cancel();
        await PlayTogether();
        CompleteStage();
    }

    /// <summary>Each plays its tune to the end, whoever else the child lets begin meanwhile, unless that is the trumpet.</summary>
    private async Task PlaySolo(Performer performer)
    {
        if (_soloists.Contains(performer))
            return;
        // Hush must come before the performer joins _soloists, or it would be ended with the
        // others, and before the token is read, since Hush replaces _solos.
        if (performer.Show.Count > 0)
            Hush();
        _soloists.Add(performer);
        var token = _solos.Token;
        Begin(performer);
        try
        {
            await Play(Game.Random.Pick(performer.Tunes), token, performer);
            // The last note rings longer than the others.
            await Wait.Seconds(NoteSeconds, token);
        }
        finally
        {
            // This runs after a cancel too, so the performer can be touched again. The token is
            // the one this solo began with, even if _solos is a new source by now.
            _soloists.Remove(performer);
            // When all play together, everybody goes on at once.
            if (!token.IsCancellationRequested)
                End(performer);
        }
    }

    /// <summary>The trumpet is loud: whoever plays makes room for it.</summary>
    private void Hush()
    {
        // Cancelled solos take themselves out of _soloists, possibly while Cancel still runs, so
        // the loop below needs its own copy.
        Performer[] others = [.. _soloists];
        _solos.Cancel();
        _solos = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        SoundManager.Instance.StopSfx();
        foreach (var other in others)
            End(other);
    }

    private async Task PlayTogether()
    {
        foreach (var performer in band)
            Begin(performer);
        people.Cheer();
        vezez.State.Set(0, "dance", loop: true);
        // Everybody plays the tunes of the first performer, each with its own notes, so band[0]
        // needs at least two. Visit is passed because _solos is already cancelled.
        await Play(band[0].Tunes[0], Visit, band);
        await Play(band[0].Tunes[1], Visit, band);
        foreach (var performer in band)
            End(performer);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.mn509_01_clear);
        people.Cheer();
        await Say(E0862_SoundKey.ShowBegins);
        await Pause(LastSeconds);
    }

    /// <summary>
    /// A point is silent but takes its 0.24 seconds like a note: "1.3" sounds note 1, rests, sounds
    /// note 3, and lasts 0.72 seconds.
    /// </summary>
    private static async Task Play(string tune, CancellationToken token, params IReadOnlyList<Performer> players)
    {
        foreach (var note in tune)
        {
            if (note != '.')
                foreach (var player in players)
                    SoundLoader.PlaySfxFromKey(player.Notes.Of(note - '0'));
            await Wait.Seconds(NoteSeconds, token);
        }
    }

    private static void Begin(Performer performer)
    {
        performer.Beam.FadeTo(1, BeamSeconds);
        if (performer.Show.Count > 0)
            Game.Current.Random.Pick(performer.Show).PlayOnce();
        performer.Who.State.Set(0, performer.Act, loop: true);
    }

    private static void End(Performer performer)
    {
        if (!performer.Who.IsAlive)
            return;
        performer.Beam.FadeTo(Faint, BeamSeconds);
        performer.Who.State.Set(0, "hold", loop: true);
    }
}

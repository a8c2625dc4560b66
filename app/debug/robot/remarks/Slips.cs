/*
 * Compares what holds before a touch with what holds after it: Begin notes mistakes and gestures,
 * a voice that starts meanwhile sets _isTold, and Judge reads all three, so Touching must come
 * before Touched.
 */
namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child who lets go of something beside all places is helped, and hears why where that counts.</summary>
internal sealed class Slips : Onlooker
{
    private readonly HandMemory _hand;
    private int _gestures, _mistakes;
    private bool _isTold;

    public Slips(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        _hand = game.Services.Get<HandMemory>();
        game.Sound.Started += sound => _isTold |= sound.Role == SoundRole.Voice;
        robot.Touching += Begin;
        robot.Touched += Judge;
    }

    private void Begin(RobotTouch touch)
    {
        (_isTold, _mistakes) = (SoundManager.Current is { IsPlayingNar: true }, Lecture?.Mistakes ?? 0);
        // Kept from the first slip on, so a gesture made between the slips counts as help at the
        // last one.
        if (touch.Slip == 1)
            _gestures = _hand.Gestures;
    }

    private void Judge(RobotTouch touch)
    {
        if (touch is not { Slip: > 0, Thing.Node: var thing })
            return;
        // Without a lecture the comparison with null is false, and nothing is reported.
        if (Lecture?.Mistakes > _mistakes && !_isTold)
            Fault(Stage, $"It is a mistake to let go of {NameOf(thing)} beside all places, and nobody says why.");
        if (touch.Slip == Slipping.Times && _hand.Gestures == _gestures)
            Fault(Stage, $"{NameOf(thing)} was let go beside all places {Slipping.Times} times, and no hand shows how it is carried.");
    }
}

/*
 * Takes the game through one frame in a fixed order: time and input first, then components, tweens
 * and waits, then cleaning, layout and drawing. Each phase relies on what the ones before it have
 * left, so moving one changes what the others see. Enter separates them, and the work within a
 * phase runs directly on the game's parts.
 */
namespace Tovana.Engine;

/// <summary>
/// Runs the phases of a frame. After each of them the thread's queue is emptied,
/// so that whatever continues does so in the frame of its cause.
/// </summary>
internal sealed class FrameLoop(Game game)
{
    public Phase Phase { get; private set; }

    public void Run(float seconds)
    {
        var clock = game.Clock;
        var components = game.Scenes.Components;

        Enter(Phase.Begin);
        clock.Advance(seconds);
        // Comes after the clock has advanced, so that finished background work already belongs to
        // the new frame.
        game.Work.Deliver();
        game.Input.Begin();
        game.Sound.Advance(clock.RealStep);

        Enter(Phase.Start);
        Start(components);

        Enter(Phase.Fixed);
        game.Physics.Move(clock.Step);
        var steps = 0;
        // With a rest of 0.05 s and steps of 0.02 s this runs twice and leaves 0.01 s for later
        // frames.
        for (; clock.TakeFixedStep(); steps++)
        {
            components.FixedUpdate();
            game.Physics.Step();
            game.Waits.Run(Phase.Fixed);
            game.FrameItems(Phase.Fixed).Run();
        }
        if (steps == 0 && clock.TimeScale > 0)
            game.Physics.FindContacts();

        Enter(Phase.Events);
        game.Input.Dispatch();

        Enter(Phase.Animate);
        game.Animations.Advance(clock);

        Enter(Phase.Update);
        components.Update();

        Enter(Phase.Tweens);
        game.Tweens.Run();

        Enter(Phase.Waits);
        game.Waits.Run(Phase.Waits);
        game.FrameItems(Phase.Waits).Run();

        Enter(Phase.Late);
        // Components that were added since the first round get their start before their first
        // LateUpdate.
        Start(components);
        components.LateUpdate();

        Enter(Phase.Clean);
        game.Scenes.Clean();

        Enter(Phase.Arrange);
        game.Tweens.Arrange();
        game.Animations.Arrange();
        game.Layout.Update();
        game.Particles.Advance(clock.Step);

        Enter(Phase.Draw);
        game.Screen.Draw();

        Enter(Phase.End);
        game.Waits.Run(Phase.End);
        game.FrameItems(Phase.End).Run();
        // What the last waits set going runs before the second cleaning, which then also catches
        // what it destroyed.
        game.Thread.Drain();
        game.Scenes.Clean();
        if (game.Host is null)
        {
            game.Preferences.Save();
            game.Files.Late.Follow(game);
            game.Album.Late.Follow(game);
        }
        Enter(Phase.Idle);
    }

    /// <summary>Start hooks find everything in its place, also what another start hook has just built.</summary>
    private void Start(ComponentList components)
    {
        // A start hook may build more, so layout and starting repeat until a round reports nothing
        // started.
        do
            game.Layout.Update();
        while (components.Start());
    }

    private void Enter(Phase phase)
    {
        // Drained before the phase changes, so that continuations still see the phase that caused
        // them.
        game.Thread.Drain();
        Phase = phase;
    }
}

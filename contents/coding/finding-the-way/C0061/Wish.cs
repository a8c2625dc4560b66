namespace Tovana.Contents.Coding.C0061;

/// <summary>Something that Vezo would like, and what he does when he has come there.</summary>
public abstract record Wish
{
    private const float JoySeconds = 1.4f;

    public static Wish Eat(string thing) => new Thing(Pictures.Get(thing), "eat", C0061_SoundKey.Eats);

    public static Wish Take(string thing) => new Thing(Pictures.Get(thing), "jump", C0061_SoundKey.Takes);

    /// <summary>It stays where it is.</summary>
    public static Wish JumpInto(Picture water) => new Water(water);

    public static Wish Hug(SkeletonData friend) => new Friend(friend);

    /// <summary>Puts it at the end of the way.</summary>
    internal abstract void Lay(C0061_Stage stage);

    internal abstract Task Enjoy(C0061_Stage stage, SkeletonRenderer vezo, CancellationToken token);

    private sealed record Thing(Picture Look, string Joy, string Sound) : Wish
    {
        internal override void Lay(C0061_Stage stage) => stage.AddGoal(Look);

        internal override async Task Enjoy(C0061_Stage stage, SkeletonRenderer vezo, CancellationToken token)
        {
            stage.goal.IsSwitchedOn = false;
            vezo.Hold(Look);
            vezo.State.Set(0, Joy, loop: true);
            SoundLoader.PlaySfxFromKey(Sound);
            await Wait.Seconds(JoySeconds, token);
            vezo.State.Set(0, "clear", loop: true);
        }
    }

    private sealed record Water(Picture Look) : Wish
    {
        private const int Jumps = 3;

        internal override void Lay(C0061_Stage stage) => stage.AddGoal(Look);

        internal override async Task Enjoy(C0061_Stage stage, SkeletonRenderer vezo, CancellationToken token)
        {
            var splash = stage.Node.Effect(Particles.Splash);
            for (var i = 0; i < Jumps; i++)
            {
                vezo.State.PlayOnce("jump");
                await vezo.Node.JumpTo(vezo.Node.Position, stage.Cell / 2, JoySeconds / Jumps).Finished(token);
                splash.PlayOnce(stage.goal.Position);
                SoundLoader.PlaySfxFromKey(C0061_SoundKey.Splashes);
            }
            vezo.State.Set(0, "clear", loop: true);
        }
    }

    private sealed record Friend(SkeletonData Who) : Wish
    {
        /// <summary>
        /// How much nearer than a whole step the friend stands, and how much higher, as shares of it: behind the last stone, so that nobody counts
        /// another step, and whoever comes there covers no face.
        /// </summary>
        private const float Nearer = 0.7f, Higher = 0.45f;

        internal override void Lay(C0061_Stage stage)
        {
            stage.AddGoal(Who);
            stage.goal.LocalPosition += ((stage.tiles[^1].Node.Position - new Vector3(stage.Beside, 0)) * Nearer) + new Vector3(0, stage.Cell * Higher, 0);
        }

        internal override Task Enjoy(C0061_Stage stage, SkeletonRenderer vezo, CancellationToken token) =>
            vezo.Hug(stage.goal.Get<SkeletonRenderer>()!, token);
    }
}

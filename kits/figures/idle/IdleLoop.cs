namespace Tovana.Modules.Ulvi.Common;

/// <summary>Lets a figure do this and that by chance, until it is told to do something else.</summary>
internal static class IdleLoop
{
    /// <param name="figure">Who does it.</param>
    /// <param name="names">What it does.</param>
    /// <param name="pause">The seconds between two animations, asked each time.</param>
    /// <param name="isVaried">Whether nothing comes twice in a row.</param>
    /// <param name="began">Told of each animation that begins.</param>
    public static void Play(ISkeletonView figure, IReadOnlyList<string> names, Func<string, float> pause, bool isVaried = false, Action<string>? began = null)
    {
        // Whoever is gone can't be asked for them any more.
        var (node, state) = (figure.Node, figure.State);
        var picker = new VaskLab.VaskRandomPickerDoNotRepeat<string>(isVaried ? 1 : 0, names);
        PlayOne();

        void PlayOne()
        {
            var name = picker.Pick();
            var entry = state.Set(0, name);
            began?.Invoke(name);
            entry.Complete += _ => DelayCallUtils.DelayCall(pause(name), () =>
            {
                if (node.IsAlive && state.Current() == entry && state.Next() is null)
                    PlayOne();
            });
        }
    }
}

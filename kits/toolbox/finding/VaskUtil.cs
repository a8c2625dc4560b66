namespace Tovana.VaskLab;

/// <summary>Everyday helpers, by what they are for.</summary>
public static class VaskUtil
{
    /// <summary>Calls this after so many milliseconds, never at once, unless the result is disposed before.</summary>
    public static IDisposable DelayCall(float delayMs, Action action) => DelayCallUtils.DelayCall(delayMs / 1000, action);

    public static T GetOrAddComponent<T>(Node go) where T : Component, new() => go.GetOrAdd<T>();

    /// <summary>Lists.</summary>
    public static class Array
    {
        /// <summary>Shuffles the list itself, and gives it back.</summary>
        public static IList<T> Shuffle<T>(IList<T> list)
        {
            list.ExListShuffle();
            return list;
        }

        public static T Pick<T>(IReadOnlyList<T> list) => list.ExPick();

        /// <summary>What the function makes of each item; what it makes nothing of is left out.</summary>
        public static List<TResult> Map<T, TResult>(IEnumerable<T> list, Func<T, int, TResult?> f) where TResult : class => [.. list.Select(f).OfType<TResult>()];

        public static void ForEach<T>(IReadOnlyList<T> list, Action<T, int> action) => list.ExForEach(action);
    }

    /// <summary>What is seen. A thing and all below it are one picture.</summary>
    public static class G
    {
        public static void SetAlpha(Node go, float alpha) => go.ExSetAlpha(alpha);

        public static void SetAlphaChildren(Node go, float alpha) => SetAlpha(go, alpha);

        /// <summary>A colour written as 0xRRGGBBAA.</summary>
        public static Color UintToColor32(uint v) => Color.Rgb(v >> 8).WithAlpha((v & 0xFF) / 255f);
    }

    /// <summary>Things in a scene.</summary>
    public static class GObject
    {
        public static void SetActivate(IEnumerable<Node> list, bool value)
        {
            foreach (var node in list)
                node.IsSwitchedOn = value;
        }

        public static int GetSortingOrder(Node go) => go.Get<Renderer>()?.SortingOrder ?? 0;

        public static int SetSortingOrder(Node go, int order)
        {
            if (go.Get<Renderer>() is { } renderer)
                renderer.SortingOrder = order;
            return order;
        }
    }

    /// <summary>Components.</summary>
    public static class Comp
    {
        /// <summary>Lets a thing be touched, and tell what it meets.</summary>
        public static void SetupForPointEvent(Node go)
        {
            go.GetOrAdd<BoxCollider>().IsTrigger = true;
            go.GetOrAdd<Body>();
        }
    }
}

namespace Tovana.Common.Script.Utils;

/// <summary>Small helpers of the app's core.</summary>
public static class Util
{
    /// <summary>Helpers for numbers.</summary>
    public static class Float
    {
        /// <summary>Whether two numbers lie within one whole unit.</summary>
        public static bool Equals(float num1, float num2) => MathF.Abs(num1 - num2) < 1;
    }

    /// <summary>Helpers for texts.</summary>
    public static class String
    {
        /// <summary>Calls a child by its name: Korean has another ending after a consonant than after a vowel.</summary>
        public static string GetAppellationName(string kidName, string firstVal, string secondVal) =>
            kidName + (kidName.Length > 0 && KoreanUtils.HasFinalConsonant(kidName[^1]) ? firstVal : secondVal);
    }

    /// <summary>Changes how things look, on a canvas or in the world, after a delay if one is given.</summary>
    public static class Graphic
    {
        /// <summary>From hexadecimal digits, with or without "#"; transparent black for anything else.</summary>
        public static Color TryParseHtmlString(string htmlString) => Color.Parse(htmlString);

        public static Tween SetAlpha(IColored thing, float alpha, float duration, float delayTime = 0) => thing.FadeTo(alpha, duration).After(delayTime);

        /// <summary>Null when the node shows nothing.</summary>
        public static Tween? SetAlpha(Node thing, float alpha, float duration, float delayTime = 0) =>
            thing.Get<IColored>() is { } shown ? SetAlpha(shown, alpha, duration, delayTime) : null;

        public static Tween SetColor(IColored thing, float r, float g, float b, float a, float duration, float delayTime = 0) =>
            thing.ColorTo(new Color(r, g, b, a), duration).After(delayTime);

        /// <summary>Null when the node shows nothing.</summary>
        public static Tween? SetColor(Node thing, float r, float g, float b, float a, float duration, float delayTime = 0) =>
            thing.Get<IColored>() is { } shown ? SetColor(shown, r, g, b, a, duration, delayTime) : null;

        public static Tween? SetScale(Node? thing, float x, float y, float z, float duration, float delayTime = 0, Ease ease = Ease.Default) =>
            thing.Alive() ? thing.ScaleTo(new Vector3(x, y, z), duration).Ease(ease).After(delayTime) : null;
    }
}

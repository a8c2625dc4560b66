namespace Tovana.Modules.Common.Trovik;

/// <summary>Ready-made directors, so that the lectures look like one family. Each call makes a new one.</summary>
public static class DirectorPresets
{
    public static class Common
    {
        public static Director HighlightIcon_B => new ScaleDirector(pump: 2);
        public static Director AppearCharacter_B => new FadeDirector(true, 0.5f);
        public static Director AppearCharacter_C => new FadeDirector(true, 0);
        public static Director AppearSpeech_A => AppearItem_B;
        public static Director AppearItem_B => new AppearDirector(0.7f, 0.7f, Ease.OutElastic);
        public static Director TouchIncorrect => new VibrationDirector(1, 0.45f);
        public static Director DisappearSpeech => FadeOut();
        public static Director DisappearItem => FadeOut();

        public static Director HighlightIcon_A(float durationOnce = 0.5f, float boldSize = 1.1f) => new ScaleDirector(boldSize, durationOnce, pump: 1);

        public static Director AppearItem_A(float duration = 0.7f) => new AppearDirector(duration);

        public static Director Fade(bool enabled, float duration) => new FadeDirector(enabled, duration);

        public static Director FadeIn(float duration = 1) => Fade(true, duration);

        public static Director FadeOut(float duration = 1) => Fade(false, duration);

        public static SuckDirector SuckItem(Vector3 offset = default, ParticleSystem? particle = null) => new(particle: particle, toOffset: offset);

        public static RepeatDirector RepeatScale(float intervalSeconds, float boldSize = 1.1f, float durationOnce = 0.5f, int pump = 2, float delay = 0) =>
            new(new ScaleDirector(boldSize, durationOnce, pump), intervalSeconds, delay);
    }

    public static class Social
    {
        /// <summary>For stages in which somebody speaks.</summary>
        public static class Speaker
        {
            public static Director HighlightSpeechIcon => Common.HighlightIcon_B;

            /// <param name="hide">What the bubble showed before.</param>
            /// <param name="appearance">What it shows from then on.</param>
            public static SuckDirector SuckSpeaker(Node? hide, Node? appearance, ParticleSystem? particle, Vector3 offset = default) =>
                new(particle: particle, toScaleFactor: 0.9f, toOffset: offset) { Hide = hide, Appearance = appearance };

            /// <summary>Trembles as long as a line is; a longer one has more syllables.</summary>
            public static Director TalkCharacter(float duration = 1.5f, float strength = 0.3f) => new VibrationDirector(duration, strength, (int)(duration / strength));

            /// <summary>Stands out until it is cancelled.</summary>
            public static AttentionDirector HighlightItem(Action<Node>? onStart = null) => new(new ScaleDirector(pump: -1) { OnStart = onStart }, boldSize: 1.2f);
        }
    }
}
